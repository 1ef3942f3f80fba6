import type { Hono } from 'hono';
import { core } from './services/core';
import { coreAccount } from './services/coreAccount';
import { coreBilling } from './services/coreBilling';
import { coreMarketplace } from './services/coreMarketplace';
import { coreMeta } from './services/coreMeta';
import { billers } from './services/billers';
import { selling } from './services/selling';
import { transactions } from './services/transactions';
import { products } from './services/products';
import { productsV1 } from './services/productsV1';
import { baskets } from './services/baskets';
import { coupons } from './services/coupons';
import { orders } from './services/orders';
import { payments } from './services/payments';
import { business } from './services/business';
import { marketplaceManagement } from './services/marketplaceManagement';
import { afterSales } from './services/afterSales';
import { servicePayment } from './services/servicePayment';
import { finances } from './services/finances';
import { propaga } from './services/propaga';
import { propagaPayment } from './services/propagaPayment';
import { giro } from './services/giro';
import { maps } from './services/maps';
import { contentful } from './services/contentful';
import { cardGateway } from './services/cardGateway';
import { site } from './services/site';
import { storage } from './services/storage';
import type { World } from './World';

/** Each service with the path below which it answers and the build setting that holds its address. */
export const services: { path: string; setting: string; routes: (world: World) => Hono }[] = [
  { path: 'core/api', setting: 'API_CORE', routes: core },
  { path: 'core/api', setting: 'API_CORE', routes: coreAccount },
  { path: 'core/api', setting: 'API_CORE', routes: coreBilling },
  { path: 'core/api', setting: 'API_CORE', routes: coreMarketplace },
  { path: 'core/meta', setting: 'API_CORE_META', routes: coreMeta },
  { path: 'transactions/api', setting: 'TRANSACTIONS', routes: billers },
  { path: 'transactions/api', setting: 'TRANSACTIONS', routes: selling },
  { path: 'transactions/api', setting: 'TRANSACTIONS', routes: transactions },
  { path: 'gateway/products', setting: 'PRODUCTS', routes: products },
  { path: 'gateway/products/api/v1', setting: 'BASE_URL', routes: productsV1 },
  { path: 'gateway/baskets', setting: 'BASKETS', routes: baskets },
  { path: 'gateway/coupons', setting: 'COUPONS', routes: coupons },
  { path: 'gateway/orders', setting: 'ORDERS', routes: orders },
  { path: 'gateway/payments', setting: 'PAYMENTS', routes: payments },
  { path: 'gateway/tpv', setting: 'BUSINESS', routes: business },
  { path: 'marketplace-management/Stage', setting: 'MARKETPLACE_MANAGEMENT', routes: marketplaceManagement },
  { path: 'after-sales/Stage/api', setting: 'AFTER_SALES', routes: afterSales },
  { path: 'service-payment/Prod', setting: 'SERVICE_PAYMENT', routes: servicePayment },
  { path: 'finances/Prod', setting: 'FINANCES', routes: finances },
  { path: 'propaga/Prod', setting: 'PROPAGA_INTERFACE', routes: propaga },
  { path: 'lender-site', setting: 'PROPAGA_PAYMENT_URL', routes: propagaPayment },
  { path: 'giro/Prod', setting: 'GIRO_INTERFACE', routes: giro },
  { path: 'google/maps/api', setting: 'GOOGLE_MAPS_URL', routes: maps },
  { path: 'contentful', setting: 'CONTENTFUL_URL', routes: contentful },
  { path: 'card-gateway', setting: 'SECURE_ACCEPTANCE_URL', routes: cardGateway },
  { path: 'site', setting: 'COMPANY_SITE_URL', routes: site },
  { path: 'storage', setting: 'LOG_STORAGE_URL', routes: storage },
];
