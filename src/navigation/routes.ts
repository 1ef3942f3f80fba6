import { names } from '@/domain/names';

/** The routes of the root stack, and the keys by which screens ask for their flow. */
export const RootFlowName = names(
  'ONBOARDING',
  'REGISTRATION',
  'HOME',
  'SELL_BILLER',
  'CONTACT_TOLVEK',
  'PAY_WITH_CARD',
  'PAYMENT_CARD',
  'PAYMENT_CASH',
  'PAYMENT_RESULT',
  'PAYMENT_TPV',
  'MY_BUSINESS',
  'LAUNCH_SCREEN',
  'SEND_RECEIPT',
  'MARKETPLACE',
  'BASKET_CHECKOUT',
  'BASKET',
  'COUPONS',
  'ORDERS',
  'BILLING',
  'UPDATE_AVAILABLE',
  'FAQS',
  'CHARGE',
  'MY_ACCOUNT',
  'MAINTENANCE',
  'FINANCES_PROPAGA',
  'FINANCES_GIRO',
  'FINANCES_MRPRESTA',
  'SERVICE_AND_CHARGES',
  'MY_CREDIT',
);
export type RootFlowName = keyof typeof RootFlowName;

export const LaunchScreenFlowScreen = {
  LAUNCH_SCREEN: 'Splash',
} as const;
export type LaunchScreenFlowScreen = (typeof LaunchScreenFlowScreen)[keyof typeof LaunchScreenFlowScreen];

export const OnboardingFlowScreen = names('WALKTHROUGH', 'VALIDATE_PHONE', 'VALIDATE_ACCESS_CODE');
export type OnboardingFlowScreen = keyof typeof OnboardingFlowScreen;

export const RegistrationFlowScreen = names(
  'ACCOUNT_CREATED',
  'ALMOST_THERE',
  'SEE_YOU_SOON',
  'WELCOME_BACK',
  'ZIP_CODE_VERIFICATION',
  'ZIP_CODE_CHECK_COVERAGE',
  'CLIENT_ID_VERIFICATION',
  'SEARCH_YOUR_SHOP_ADDRESS',
  'YOUR_SHOP_ADDRESS',
  'YOUR_SHOP',
  'CREATING_SHOP',
  'ALL_SET',
  'REACTIVATE_ACCOUNT',
);
export type RegistrationFlowScreen = keyof typeof RegistrationFlowScreen;

export const HomeFlowScreen = names(
  'SELL',
  'MY_BUSINESS',
  'FINANCES',
  'HELP',
  'BALANCE_RECHARGE',
  'MARKETPLACE',
  'COUPONS',
  'ORDERS',
  'CHARGE',
  'MY_ACCOUNT',
  'MY_CHARGES',
  'FAVORITES_SEARCH',
  'MARKETPLACE_PLACEHOLDER',
  'OFFERS',
  'MY_CREDIT',
);
export type HomeFlowScreen = keyof typeof HomeFlowScreen;

/** The entries of the side menu. */
export const HomeFlowScreenInMenu = names(
  'SELL',
  'MY_BUSINESS',
  'FINANCES',
  'HELP',
  'COUPONS',
  'ORDERS',
  'CHARGE',
  'MY_ACCOUNT',
  'MY_CHARGES',
  'FAVORITES_SEARCH',
  'MARKETPLACE_PLACEHOLDER',
  'OFFERS',
  'MY_CREDIT',
);
export type HomeFlowScreenInMenu = keyof typeof HomeFlowScreenInMenu;

export const HOME_TAB_SCREEN = names('MENU', 'BUY', 'CHARGE', 'SERVICES_AND_CHARGES');
export type HOME_TAB_SCREEN = keyof typeof HOME_TAB_SCREEN;

export const MarketplaceFlowScreen = {
  RESTOCK: 'RESTOCK',
  PRODUCT_SEARCH: 'PRODUCT_SEARCH',
  PRODUCT_SEARCH_MAIN: 'PRODUCT_SEARCH_MAIN',
  CATEGORY_SEARCH: 'CATEGORY_SEARCH',
  BRAND_SEARCH: 'BRAND_SEARCH',
  OFFERS_SEARCH: 'OFFERS_SEARCH',
  ALL_BRANDS: 'ALL_BRANDS',
  PRODUCT_DETAIL: 'PRODUCT_DETAIL',
  POS_TERMINAL: 'POS_TERMINAL',
  AMOUNTS: 'AMOUNTS',
  REGISTER_BUSINESS: 'REGISTER_BUSINESS',
  REGISTER_FISCAL_DATA: 'REGISTER_FISCAL_DATA',
  SUCCESS_REGISTER_BUSINESS: 'SUCCESS_REGISTER_BUSINESS',
  SUCCESS_REGISTER_FISCAL_DATA: 'SUCCESS_REGISTER_FISCAL_DATA',
  COUPONS: 'COUPONS',
  TPV_PAYMENT: 'TPV_PAYMENT',
  BILLER_SERVICES: 'BILLER_SERVICES',
  CHOOSE_BILLER_MKT: 'CHOOSE_BILLER_MKT',
  SCAN_BARCODE_MKT: 'SCAN_BARCODE_MKT',
  PAY_BILLER_MKT: 'PAY_BILLER_MKT',
  CUSTOM_SECTION_PRODUCTS_SEARCH: 'CUSTOM_SECTION_PRODUCTS_SEARCH',
  BUYTPV: 'BUY_TPV',
  NEW_RELEASES: 'NEW_RELEASES',
  FAVORITES_SEARCH: 'FAVORITES_SEARCH',
  MY_CREDIT: 'MY_CREDIT',
  MY_CREDIT_WEBVIEW: 'MY_CREDIT_WEBVIEW',
} as const;
export type MarketplaceFlowScreen = (typeof MarketplaceFlowScreen)[keyof typeof MarketplaceFlowScreen];

export const BasketCheckoutFlowScreen = {
  ORDER_CONFIRMATION_SHIPPING: 'Select_shippingDate',
  ORDER_CONFIRMATION_PAYMENT: 'ORDER_CONFIRMATION_PAYMENT',
  PAYMENT_GATEWAY: 'PAYMENT_GATEWAY',
  INVOICE: 'INVOICE',
  REQUEST_INVOICE: 'REQUEST_INVOICE',
  SUCCESSFUL_CHECKOUT: 'SUCCESSFUL_CHECKOUT',
  FAILED_CHECKOUT: 'FAILED_CHECKOUT',
  BASKET_DETAIL: 'BASKET_DETAIL',
  PRODUCT_SEARCH_BASKET: 'PRODUCT_SEARCH_BASKET',
  EXCLUDED_ITEMS: 'EXCLUDED_ITEMS',
  SELECT_PAYMENT_METHOD: 'SELECT_PAYMENT_METHOD',
  FINAL_CHECKOUT_DETAILS: 'FINAL_CHECKOUT_DETAILS',
} as const;
export type BasketCheckoutFlowScreen = (typeof BasketCheckoutFlowScreen)[keyof typeof BasketCheckoutFlowScreen];

export const CouponsFlowScreen = names('COUPONS_LIST_HOME', 'COUPONS_LIST_CHECKOUT');
export type CouponsFlowScreen = keyof typeof CouponsFlowScreen;

export const OffersFlowScreen = names('OFFERS_SEARCH');
export type OffersFlowScreen = keyof typeof OffersFlowScreen;

export const OrdersFlowScreen = {
  ORDERS_LIST: 'misPedidos',
  ORDER_DETAIL: 'ORDER_DETAIL',
  ORDER_PRODUCTS: 'ORDER_PRODUCTS',
} as const;
export type OrdersFlowScreen = (typeof OrdersFlowScreen)[keyof typeof OrdersFlowScreen];

export const BillingFlowScreen = names('BILLING_FORM', 'BILLING_LOADING', 'BILLING_ERROR', 'BILLING_SUCCESS');
export type BillingFlowScreen = keyof typeof BillingFlowScreen;

/** The last three are no routes: analytics knows the choice of a biller by them. */
export const SellBillerFlowScreen = names(
  'CASH_OR_CARD',
  'CHOOSE_UTILITY_SUBCATEGORY',
  'CHOOSE_BILLER',
  'SCAN_BARCODE',
  'PAY_BILLER',
  'UTILITY',
  'TOP_UP',
  'GIFT_CARD',
);
export type SellBillerFlowScreen = keyof typeof SellBillerFlowScreen;

export const PayWithCardFlowScreen = names('AMOUNT_DETAILS');
export type PayWithCardFlowScreen = keyof typeof PayWithCardFlowScreen;

export const PaymentCardFlowScreen = names('CARD_INSTRUCTIONS');
export type PaymentCardFlowScreen = keyof typeof PaymentCardFlowScreen;

export const PaymentCashFlowScreen = names('CASH_PAYMENT');
export type PaymentCashFlowScreen = keyof typeof PaymentCashFlowScreen;

export const PaymentResultFlowScreen = names('SUCCESSFUL_SELL', 'FAILED_SELL');
export type PaymentResultFlowScreen = keyof typeof PaymentResultFlowScreen;

export const PaymentTPVFlowScreen = names('START_TRANSACTION');
export type PaymentTPVFlowScreen = keyof typeof PaymentTPVFlowScreen;

export const SendReceiptFlowScreen = names('RECEIPT_FORM', 'RECEIPT_SENT');
export type SendReceiptFlowScreen = keyof typeof SendReceiptFlowScreen;

export const HelpFlowScreen = names('HELP');
export const FaqsFlowScreen = names('FAQS');
export const ContactFlowScreen = names('CONTACT_TOLVEK');

export const MyBusinessFlowScreen = names('MY_BUSINESS', 'TRANSACTION_DETAIL');
export type MyBusinessFlowScreen = keyof typeof MyBusinessFlowScreen;

export const MyAccountFlowScreen = names(
  'MY_ACCOUNT',
  'MY_PERSONAL_INFORMATION',
  'MY_BUSINESS_INFORMATION',
  'MY_TOLVEK_TERMINAL',
  'MY_CREDIT_CARDS',
  'EDIT_PERSONAL_INFORMATION',
  'REGISTER_CLABE_ACCOUNT',
  'ADD_CREDIT_CARD',
  'MY_ACCOUNT_INFORMATION',
  'REGISTER_FISCAL_INFORMATION',
  'SUCCESS_REGISTER_INFORMATION',
);
export type MyAccountFlowScreen = keyof typeof MyAccountFlowScreen;

export const MY_BUSINESS_INFORMATION_SCREENS = names('DETAIL', 'EDIT');
export type MY_BUSINESS_INFORMATION_SCREENS = keyof typeof MY_BUSINESS_INFORMATION_SCREENS;

export const MY_BUSINESS_INFORMATION_EDIT_SCREENS = names('ADDRESS');
export type MY_BUSINESS_INFORMATION_EDIT_SCREENS = keyof typeof MY_BUSINESS_INFORMATION_EDIT_SCREENS;

export const MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS = names(
  'SELECT_INPUT_SOURCE',
  'PERMISSIONS_REQUIRED',
  'INPUT_SOURCE',
  'FORM',
  'PROCESSING',
);
export type MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS = keyof typeof MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS;

export const FinancesPropagaFlowScreen = {
  HOME_A: 'propaga_welcomePage_A',
  HOME_B: 'propaga_welcomePage_B',
  APPLICANT_FORM: 'propaga_personalData',
  REFERENCE_FORM: 'propaga_references',
  CODE_FORM: 'propaga_OTP',
  APPROVED: 'propaga_congrats',
  INCORRECT_CODE: 'INCORRECT_CODE',
  EXPIRED_CODE: 'EXPIRED_CODE',
  REFUSED: 'REFUSED',
  AGE_REFUSED: 'propaga_ageRestricted',
  LENDER_INFO: 'propaga_LenderInfo',
} as const;
export type FinancesPropagaFlowScreen = (typeof FinancesPropagaFlowScreen)[keyof typeof FinancesPropagaFlowScreen];

/** The lenders whose credit can be followed. */
export const MY_CREDIT_FLOW_SCREENS = names('PROPAGA');
export type MY_CREDIT_FLOW_SCREENS = keyof typeof MY_CREDIT_FLOW_SCREENS;

export const MY_CREDIT_PROPAGA_FLOW_SCREENS = names('HOME', 'WEBVIEW');
export type MY_CREDIT_PROPAGA_FLOW_SCREENS = keyof typeof MY_CREDIT_PROPAGA_FLOW_SCREENS;

export const FinancesGiroFlowScreen = names(
  'HOME',
  'VALIDATE_PHONE',
  'FORM_CODE',
  'CONFIRM_MAIL',
  'PERSONAL_INFORMATION',
  'RFC_INFORMATION',
);
export type FinancesGiroFlowScreen = keyof typeof FinancesGiroFlowScreen;

export const FinancesMrPrestaFlowScreen = names(
  'HOME_MR_PRESTA',
  'APPLICANT_FORM',
  'SECOND_APPLICANT_FORM',
  'ADDRESS_FORM',
  'BUREAU_FORM',
  'VALIDATE_CODE',
  'PERMISSIONS',
  'DOCUMENTS',
  'FACE_SCAN',
  'ID_SCAN',
  'INVOICE_SCAN',
);
export type FinancesMrPrestaFlowScreen = keyof typeof FinancesMrPrestaFlowScreen;

/** The servers of analytics know FOUNDS and ENTRETAINMENT by these spellings. */
export const ServiceAndChargesFlowScreen = names(
  'SERVICE_AND_CHARGES_ONBOARDING_WELCOME',
  'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM',
  'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS',
  'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR',
  'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING',
  'SERVICE_AND_CHARGES_MAIN_HOME',
  'SERVICE_AND_CHARGES_CHARGE',
  'SERVICE_AND_CHARGES_CHARGE_RESULT',
  'SERVICE_AND_CHARGES_REFERENCE',
  'SERVICE_AND_CHARGES_PAYMENT_DETAIL',
  'SERVICE_AND_CHARGES_BILLERS',
  'SERVICE_AND_CHARGES_MAIN_ERROR',
  'SERVICE_AND_CHARGES_SCAN_BARCODE',
  'SERVICE_AND_CHARGES_PAYMENT_ERROR',
  'SERVICE_AND_CHARGES_ADD_FOUNDS',
  'SERVICE_AND_CHARGES_SPEI_TRANSFER',
  'SERVICE_AND_CHARGES_BANK_BRANCH',
  'SERVICE_AND_CHARGES_REGISTER_PAYMENT_ERROR',
  'SERVICE_AND_CHARGES_REGISTER_PAYMENT_SUCCESS',
  'SERVICE_AND_CHARGES_BANKS_LIST',
  'SERVICE_AND_CHARGES_GENERATE_REFERENCE',
  'SERVICE_AND_CHARGES_BANK_DEPOSIT',
  'TOP_UP',
  'SERVICE_AND_CHARGES_MOVEMENTS',
  'SERVICE_AND_CHARGES_GENERAL_ERROR',
  'SERVICE_AND_CHARGES_TRANSACTION_DETAIL',
  'SERVICE_AND_CHARGES_SEARCH_TRANSACTION',
  'SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT',
  'SERVICE_AND_CHARGES_SHARE_SUCCESS',
  'SERVICE_AND_CHARGES_PENDING_TRANSACTION',
  'SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS',
  'SERVICE_AND_CHARGES_BILLERS_GROUP',
);
export type ServiceAndChargesFlowScreen = keyof typeof ServiceAndChargesFlowScreen;

export const TOP_UP_FLOW_SCREENS = names('SUB_CATEGORIES', 'BILLERS', 'PHONE_NUMBER', 'DETAIL', 'FREQUENT_CONTACTS');
export type TOP_UP_FLOW_SCREENS = keyof typeof TOP_UP_FLOW_SCREENS;
