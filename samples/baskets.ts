import { anEmptyBasket, type Basket } from '../src/domain/marketplace/Basket';
import { productToProductDto } from '../src/domain/marketplace/Product';
import { SAMPLE_LOCATION_ID } from './accounts';
import { inlinePicture } from './drawings';
import { sampleId } from './ids';
import { getCategoriesFixture, getProductDetailFixture, getProductLocation } from './products';
import { totals } from './totals';

/* What the component catalogue shows in place of the baskets and orders services. */

export const FIXTURE_EMPTY_BASKET = anEmptyBasket();

const product = getProductDetailFixture({
  productId: sampleId(2, 998),
  externalId: '41998',
  name: 'Energética Lunareja 473 ml',
  images: {
    mainImage: inlinePicture('product', { shape: 'can', brand: 'Lunareja', thing: 'Energética', size: '473 ml' }),
    secondaryImages: [],
  },
  categories: { mainCategory: getCategoriesFixture()[1]!, subCategories: [] },
  brands: { mainBrand: { brandId: '306', name: 'Lunareja', images: [], isListable: true, order: 6 } },
  vendor: { vendorId: '306', name: 'Lunareja' },
  locations: [
    getProductLocation({
      quantityAvailable: 3748,
      prices: {
        priceBeforeTaxes: 2597,
        priceAfterTaxes: 3013,
        sellingPrice: 3900,
        oldPrice: 0,
        discountRate: '',
        taxes: [{ taxType: 'IVA', description: 'IVA', rate: 16 }],
      },
    }),
  ],
  displaySize: 4,
  displayEquivalence: 'Caja con 4 latas',
  customerPieces: 4,
  singleDisplayUnit: 'caja',
  manyDisplayUnit: 'cajas',
});
const quantity = product.displaySize;

/** One pack, which is less than the smallest order. */
export const FIXTURE_BASKET_1: Basket = {
  ...FIXTURE_EMPTY_BASKET,
  basketItems: [{ product, quantity, createdAt: product.createdAt, updatedAt: product.updatedAt }],
  prices: totals([{ product: productToProductDto(product), quantity }], SAMPLE_LOCATION_ID),
};

/** An order's id in the ERP. */
export const TRANSACTION_ID = 'SO3144550';
