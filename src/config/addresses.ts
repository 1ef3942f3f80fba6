import { forChannel, releaseChannel, releaseChannelIsProduction } from './releaseChannel';
import { settings } from './settings';

const address = (DEVELOPMENT: string, STAGING: string, PRODUCTION: string) => () =>
  forChannel({ DEVELOPMENT, STAGING, PRODUCTION });

/* The base address of each back-end service in the build's channel: one setting per channel. */

export const getApiCoreUrl = address('API_CORE_DEV', 'API_CORE_STAGING', 'API_CORE_PROD');
export const getApiCoreMetaUrl = address('API_CORE_META_DEV', 'API_CORE_META_STAGING', 'API_CORE_META_PROD');
export const getTransactionsUrl = address('TRANSACTIONS_DEV', 'TRANSACTIONS_STAGING', 'TRANSACTIONS_PROD');
export const getProductsUrl = address('PRODUCTS_DEV', 'PRODUCTS_STAGING', 'PRODUCTS_PROD');
export const getBaseUrl = address('BASE_URL_DEV', 'BASE_URL_STAGING', 'BASE_URL_PROD');
export const getBasketUrl = address('BASKETS_DEV', 'BASKETS_STAGING', 'BASKETS_PROD');
export const getCouponsUrl = address('COUPONS_DEV', 'COUPONS_STAGING', 'COUPONS_PROD');
export const getOrdersUrl = address('ORDERS_DEV', 'ORDERS_STAGING', 'ORDERS_PROD');
/** Development shares the staging service. */
export const getPaymentsUrl = address('PAYMENTS_STAGING', 'PAYMENTS_STAGING', 'PAYMENTS_PROD');
export const getBusinessUrl = address('BUSINESS_DEV', 'BUSINESS_STAGING', 'BUSINESS_PROD');
export const getMarketplaceManagementUrl = address(
  'MARKETPLACE_MANAGEMENT_DEV',
  'MARKETPLACE_MANAGEMENT_STAGING',
  'MARKETPLACE_MANAGEMENT_PROD',
);
/** Every build that is not for production shares the staging service. */
export const getAfterSalesUrl = () =>
  settings[releaseChannelIsProduction(releaseChannel()) ? 'AFTER_SALES_PROD' : 'AFTER_SALES_STAGING'];
export const getServicePaymentUrl = address('SERVICE_PAYMENT_DEV', 'SERVICE_PAYMENT_STAGING', 'SERVICE_PAYMENT_PROD');
export const getFinancesUrl = address('FINANCES_DEVELOPMENT', 'FINANCES_STAGING', 'FINANCES_PROD');
export const getPropagaInterfaceUrl = address(
  'PROPAGA_INTERFACE_DEVELOPMENT',
  'PROPAGA_INTERFACE_STAGING',
  'PROPAGA_INTERFACE_PROD',
);
export const getGiroInterfaceUrl = address(
  'GIRO_INTERFACE_DEVELOPMENT',
  'GIRO_INTERFACE_STAGING',
  'GIRO_INTERFACE_PROD',
);
