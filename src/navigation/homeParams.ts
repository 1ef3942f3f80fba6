import type { Category, CategoryName } from '@/domain/marketplace/Category';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { HOME_TAB_SCREEN, HomeFlowScreen, MarketplaceFlowScreen as Route } from './routes';
import type { BillerSaleParams, ChooseBillerParams } from './saleParams';

export interface RestockParams {
  tab?: HOME_TAB_SCREEN;
  /** Of the order that has just been placed. */
  paymentMethodSelected?: PaymentOptionName;
}

export interface HomeRouteParams {
  [HomeFlowScreen.MY_CREDIT]: { creditProvider?: string };
  [Route.SCAN_BARCODE_MKT]: BillerSaleParams;
  [Route.PAY_BILLER_MKT]: BillerSaleParams;
  [Route.CHOOSE_BILLER_MKT]: ChooseBillerParams;
  [Route.BRAND_SEARCH]: { brandName: string };
  [Route.CATEGORY_SEARCH]: { category: Category; subcategoryId?: string };
  [Route.PRODUCT_DETAIL]: ProductDetailParams;
  [Route.RESTOCK]: RestockParams;
  [Route.OFFERS_SEARCH]: { categoryName?: CategoryName };
  [Route.CUSTOM_SECTION_PRODUCTS_SEARCH]: { customSectionName?: string; categoryName?: CategoryName };
}

export interface ProductDetailParams {
  productId: string;
  categoryName?: string;
  quantityAvailable: number;
  /** Where the product was chosen, for analytics. */
  source: string;
}
