import { flow, goBack, navigate, navigateWith, silent, type BaseNative } from './flow';
import { HOME_TAB_SCREEN, HomeFlowScreen, MarketplaceFlowScreen as Route, OrdersFlowScreen } from './routes';

const homeSteps = {
  navigateToFinances: navigate(HomeFlowScreen.FINANCES),
  navigateToHelp: navigate(HomeFlowScreen.HELP),
  navigateToMyBusiness: navigate(HomeFlowScreen.MY_BUSINESS),
  navigateToSell: navigate(HomeFlowScreen.SELL),
  navigateToMarketplace: navigate(HomeFlowScreen.MARKETPLACE),
  navigateToCoupons: navigate(HomeFlowScreen.COUPONS),
  /** The list of orders, or one of them. */
  navigateToOrders: (params?: { orderId?: string }) => (base: BaseNative) =>
    base.navigate(HomeFlowScreen.ORDERS, params?.orderId ? { screen: OrdersFlowScreen.ORDER_DETAIL, params } : {}),
  pushToBalanceRecharge: navigate(HomeFlowScreen.BALANCE_RECHARGE),
  navigateToCharge: navigate(HomeFlowScreen.CHARGE),
  navigateToMyFavorites: navigate(HomeFlowScreen.FAVORITES_SEARCH),
  navigateToMyAccount: navigate(HomeFlowScreen.MY_ACCOUNT),
  navigateToMyCharges: navigate(HomeFlowScreen.MY_CHARGES),
  navigateToMarketplacePlaceholder: navigate(HomeFlowScreen.MARKETPLACE),
  navigateToOffers: navigate(HomeFlowScreen.OFFERS),
  navigateToMyCredit: navigateWith(HomeFlowScreen.MY_CREDIT),
};

export class HomeFlowNative extends flow(homeSteps) {}
export class HomeFlowFake extends silent(homeSteps) {}

const tabSteps = {
  pushToMenu: navigate(HOME_TAB_SCREEN.MENU),
  pushToBuy: navigate(HOME_TAB_SCREEN.BUY),
  pushToCharge: navigate(HOME_TAB_SCREEN.CHARGE),
  pushToServicesAndCharges: navigate(HOME_TAB_SCREEN.SERVICES_AND_CHARGES),
};

export class HomeTabScreenNative extends flow(tabSteps) {}
export class HomeTabScreenFlowFake extends silent(tabSteps) {}

const marketplaceSteps = {
  pushToNewReleases: navigate(Route.NEW_RELEASES),
  pushToSuccessRegisterFiscalData: navigate(Route.SUCCESS_REGISTER_FISCAL_DATA),
  pushToRegisterFiscalData: navigate(Route.REGISTER_FISCAL_DATA),
  pushToScanBarcodeMkt: navigateWith(Route.SCAN_BARCODE_MKT),
  pushToPayBillerMkt: navigateWith(Route.PAY_BILLER_MKT),
  pushToChooseBillerMkt: navigateWith(Route.CHOOSE_BILLER_MKT),
  pushToSuccessRegisterBusiness: navigate(Route.SUCCESS_REGISTER_BUSINESS),
  pushToRegisterBusiness: navigate(Route.REGISTER_BUSINESS),
  pushToBrandSearch: navigateWith(Route.BRAND_SEARCH),
  pushToAllBrands: navigate(Route.ALL_BRANDS),
  goToPreviousScreen: goBack,
  pushToAmounts: navigate(Route.AMOUNTS),
  pushToProductSearch: navigate(Route.PRODUCT_SEARCH),
  pushToProductSearchMain: navigate(Route.PRODUCT_SEARCH_MAIN),
  pushToCategorySearch: navigateWith(Route.CATEGORY_SEARCH),
  pushToProductDetail: navigateWith(Route.PRODUCT_DETAIL),
  pushToPaymentWithTPV: navigate(Route.TPV_PAYMENT),
  billingSuccess: navigate(Route.RESTOCK),
  pushToPOSTerminal: navigate(Route.POS_TERMINAL),
  pushToCoupons: navigate(Route.COUPONS),
  backToRestock: navigateWith(Route.RESTOCK),
  pushToOffersSearch: navigateWith(Route.OFFERS_SEARCH),
  pushToCustomSectionProductsSearch: navigateWith(Route.CUSTOM_SECTION_PRODUCTS_SEARCH),
  pushToBuyTPV: navigate(Route.BUYTPV),
};

export class MarketplaceFlowNative extends flow(marketplaceSteps) {}
export class MarketplaceFlowFake extends silent(marketplaceSteps) {}
