import { names } from '../names';
import { CategoryName } from './Category';
import {
  CouponRuleType,
  CouponType,
  getCouponHashingPayload,
  getDiscountFromAmount,
  isFixedCoupon,
  isPercentageCoupon,
} from './Coupon';
import { computeManyDisplayUnit, computeSingleDisplayUnit } from './displayUnits';
import {
  basketSummaryOfPackages,
  basketSummaryOfProducts,
  unitSummaryOfPackage,
  unitSummaryOfProduct,
} from './priceSummaries';
import { TaxType } from './Product';

const productFields = [
  'brands',
  'categories',
  'description',
  'displaySize',
  'externalId',
  'ieps',
  'images',
  'isActive',
  'iva',
  'locations',
  'minBuy',
  'name',
  'optimalStock',
  'productId',
  'vendor',
  'visibilityByChannel',
  'customerPieces',
  'displayEquivalence',
  'status',
] as const;

const hashedFields = [
  'buyPrice',
  'externalId',
  'locationId',
  'name',
  'oldPrice',
  'optimalStock',
  'quantityAvailable',
  'sellPrice',
] as const;

const pick = <K extends string>(record: Partial<Record<K, unknown>>, keys: readonly K[]) =>
  Object.fromEntries(keys.map((key) => [key, record[key]])) as Record<K, unknown>;

const productToDTO = (
  product: Partial<Record<(typeof productFields)[number], unknown>> & { displayEquivalence?: string },
) => ({
  ...pick(product, productFields),
  singleDisplayUnit: computeSingleDisplayUnit(product.displayEquivalence),
  manyDisplayUnit: computeManyDisplayUnit(product.displayEquivalence),
});

/** The vocabulary that the marketplace services and the application share, by area, layer and version. */
export const Models = {
  Brands: {},
  Basket: {},
  SubCategories: {},
  Orders: {},
  Categories: { Domain: { V1: { CategoryName: { ...CategoryName, ...names('PAYMENT_METHODS') } } } },
  Coupons: {
    Domain: { V1: { CouponType, CouponFamily: names('INDIVIDUAL', 'STEP'), CouponRuleType } },
  },
  Common: { V1: { SalesChannel: names('MARKETPLACE', 'PRESALES') } },
  Products: {
    Domain: {
      V1: {
        ProductEventType: names('LOCATION_OLD_PRICE_DELETED', 'LOCATION_PRICES_MODIFIED', 'PRODUCT_BASE_UPDATED'),
        ProductTaxType: TaxType,
        ProductSortingMethods: names('ASC', 'DESC', 'PRICE', 'PRICE_DESC', 'OFFERS'),
      },
      V2: { ProductStatus: names('COMMERCIALIZED', 'RELEASE', 'DRAINED', 'CATALOGING', 'INACTIVE', 'ACTIVE') },
    },
  },
} as const;

/** What the marketplace services and the application compute alike, by area and version. */
export const Utils = {
  Coupons: { V1: { isFixedCoupon, isPercentageCoupon, getDiscountFromAmount, getCouponHashingPayload } },
  Products: {
    V1: { calculatePricesSummary: unitSummaryOfProduct },
    V2: {
      calculatePricesSummary: unitSummaryOfPackage,
      computeSingleDisplayUnit,
      computeManyDisplayUnit,
      productToDTO,
      getProductHashingPayload: (product: Record<(typeof hashedFields)[number], unknown>) =>
        pick(product, hashedFields),
    },
  },
  Basket: {
    V1: { calculatePricesSummary: basketSummaryOfProducts },
    V2: { calculatePricesSummary: basketSummaryOfPackages },
  },
} as const;
