import {
  BasketCheckoutFlowScreen,
  BillingFlowScreen,
  CouponsFlowScreen,
  FinancesGiroFlowScreen,
  FinancesMrPrestaFlowScreen,
  FinancesPropagaFlowScreen,
  HomeFlowScreen,
  MarketplaceFlowScreen,
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
  MY_BUSINESS_INFORMATION_SCREENS,
  MyAccountFlowScreen,
  MyBusinessFlowScreen,
  OrdersFlowScreen,
  PaymentCardFlowScreen,
  PaymentCashFlowScreen,
  PaymentResultFlowScreen,
  PaymentTPVFlowScreen,
  PayWithCardFlowScreen,
  RootFlowName,
  SellBillerFlowScreen,
  SendReceiptFlowScreen,
  ServiceAndChargesFlowScreen,
  TOP_UP_FLOW_SCREENS,
} from '../../navigation/routes';
import { HomeTabScreenNavigator } from './HomeTabScreenNavigator';
import { pendingStack } from './pendingStack';

/** The named routes first, then the others, without those that the stack does not have. */
const routesOf = (enumeration: Record<string, string>, { first = [] as string[], without = [] as string[] } = {}) => [
  ...first,
  ...Object.values(enumeration).filter((route) => !first.includes(route) && !without.includes(route)),
];

export const SellBillerNavigator = pendingStack(
  RootFlowName.SELL_BILLER,
  routesOf(SellBillerFlowScreen, { without: ['UTILITY', 'TOP_UP', 'GIFT_CARD'] }),
);
export const PayWithCardNavigator = pendingStack(RootFlowName.PAY_WITH_CARD, routesOf(PayWithCardFlowScreen));
export const PaymentCardNavigator = pendingStack(RootFlowName.PAYMENT_CARD, routesOf(PaymentCardFlowScreen));
export const PaymentCashNavigator = pendingStack(RootFlowName.PAYMENT_CASH, routesOf(PaymentCashFlowScreen));
export const PaymentResultNavigator = pendingStack(RootFlowName.PAYMENT_RESULT, routesOf(PaymentResultFlowScreen));
export const PaymentTPVNavigator = pendingStack(RootFlowName.PAYMENT_TPV, routesOf(PaymentTPVFlowScreen));
export const SendReceiptNavigator = pendingStack(RootFlowName.SEND_RECEIPT, routesOf(SendReceiptFlowScreen));

export const BasketCheckoutNavigator = pendingStack(
  RootFlowName.BASKET_CHECKOUT,
  routesOf(BasketCheckoutFlowScreen, {
    first: [BasketCheckoutFlowScreen.BASKET_DETAIL],
    without: [BasketCheckoutFlowScreen.INVOICE],
  }),
);
export const CouponsNavigator = pendingStack(RootFlowName.BASKET_CHECKOUT, routesOf(CouponsFlowScreen));
export const OrdersNavigator = pendingStack(RootFlowName.ORDERS, routesOf(OrdersFlowScreen));
export const BillingNavigator = pendingStack(RootFlowName.BILLING, routesOf(BillingFlowScreen));
export const OffersNavigator = pendingStack(RootFlowName.MARKETPLACE, [MarketplaceFlowScreen.OFFERS_SEARCH]);

export const ContactNavigator = pendingStack('', [RootFlowName.CONTACT_TOLVEK]);
export const FaqsNavigator = pendingStack('', [RootFlowName.FAQS]);
export const HelpNavigator = pendingStack('', [HomeFlowScreen.HELP]);
export const MyBusinessNavigator = pendingStack(RootFlowName.MY_BUSINESS, routesOf(MyBusinessFlowScreen));
export const MyAccountNavigator = pendingStack(
  RootFlowName.MY_ACCOUNT,
  routesOf(MyAccountFlowScreen, { without: [MyAccountFlowScreen.MY_ACCOUNT_INFORMATION] }),
  {
    MY_BUSINESS_INFORMATION: pendingStack('MY_BUSINESS_INFORMATION', routesOf(MY_BUSINESS_INFORMATION_SCREENS), {
      EDIT: pendingStack('EDIT', routesOf(MY_BUSINESS_INFORMATION_EDIT_SCREENS), {
        ADDRESS: pendingStack('ADDRESS', routesOf(MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS)),
      }),
    }),
  },
);

export const FinancesPropagaNavigator = pendingStack(
  RootFlowName.FINANCES_PROPAGA,
  routesOf(FinancesPropagaFlowScreen, {
    without: ['INCORRECT_CODE', 'EXPIRED_CODE', 'propaga_ageRestricted', 'propaga_LenderInfo'],
  }),
);
export const FinancesGiroNavigator = pendingStack(RootFlowName.FINANCES_GIRO, routesOf(FinancesGiroFlowScreen));
export const FinancesMrPrestaNavigator = pendingStack(
  RootFlowName.FINANCES_MRPRESTA,
  routesOf(FinancesMrPrestaFlowScreen),
);
export const MyCreditNavigator = pendingStack('', ['PROPAGA'], { PROPAGA: pendingStack('', ['HOME', 'WEBVIEW']) });
export const ServiceAndChargesNavigator = pendingStack(
  RootFlowName.SERVICE_AND_CHARGES,
  routesOf(ServiceAndChargesFlowScreen, {
    without: [ServiceAndChargesFlowScreen.SERVICE_AND_CHARGES_GENERATE_REFERENCE],
  }),
  { TOP_UP: pendingStack(RootFlowName.SERVICE_AND_CHARGES, routesOf(TOP_UP_FLOW_SCREENS, { without: ['DETAIL'] })) },
);

export const MarketplaceNavigator = pendingStack(
  RootFlowName.MARKETPLACE,
  routesOf(MarketplaceFlowScreen, { without: ['COUPONS', 'MY_CREDIT', 'MY_CREDIT_WEBVIEW'] }),
  { RESTOCK: () => <HomeTabScreenNavigator services={ServiceAndChargesNavigator} /> },
);

export const HomeNavigator = pendingStack(
  RootFlowName.HOME,
  [
    HomeFlowScreen.MARKETPLACE,
    HomeFlowScreen.ORDERS,
    HomeFlowScreen.OFFERS,
    HomeFlowScreen.COUPONS,
    HomeFlowScreen.MY_BUSINESS,
    HomeFlowScreen.MY_ACCOUNT,
    HomeFlowScreen.HELP,
    HomeFlowScreen.BALANCE_RECHARGE,
    HomeFlowScreen.FINANCES,
    HomeFlowScreen.MY_CREDIT,
  ],
  {
    MARKETPLACE: MarketplaceNavigator,
    ORDERS: OrdersNavigator,
    OFFERS: OffersNavigator,
    COUPONS: CouponsNavigator,
    MY_BUSINESS: MyBusinessNavigator,
    MY_ACCOUNT: MyAccountNavigator,
    HELP: HelpNavigator,
    FINANCES: FinancesPropagaNavigator,
    MY_CREDIT: MyCreditNavigator,
  },
);
