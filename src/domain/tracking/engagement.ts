/** What the engagement service is told. */
export const BrazeEventType = {
  FUNNEL_FIRST_STEP: 'funnel_first_step',
  FUNNEL_VALIDATION: 'funnel_validation',
  FUNNEL_REGISTER_COMPLETE: 'funnel_register_complete',
  SESSION_START: 'session_start',
  ADD_TO_CART: 'add_to_cart',
  CHECKOUT: 'checkout',
  MARKETPLACE_TXN: 'marketplace_txn',
  PRODUCT_VIEWED: 'marketplace_productviewed',
  CATEGORY_VIEW: 'category_view',
  CATEGORY_CLICKED: 'category_clicked',
  SUBCATEGORY_CLICKED: 'subcategory_clicked',
  BANNER_CLICKED: 'banner_clicked',
  BRAND_CLICKED: 'brand_clicked',
  SECTION_CLICKED: 'section_clicked',
  COUPON_SECTION_CLICKED: 'coupon_section_clicked',
  TPV_SECTION_CLICKED: 'tpv_section_clicked',
  TPV_REPORT_DOWNLOADED: 'tpv_report_downloaded',
  REMOVE_FROM_CART: 'marketplace_removecart',
  ADD_TO_CART_MKTP: 'marketplace_addtocart',
  PRODUCT_REMOVED: 'product_removed',
  CART_REMOVED: 'cart_removed',
  PRODUCT_ADDED: 'product_added',
  CANCELLED_PURCHASE: 'cancelled_purchase',
  LAST_COUPON_USED: 'last_coupon_used',
  COUPON_TXN: 'coupon_txn',
  TPV_CLIENT: 'tpv_client',
  TPV_TXN: 'tpv_txn',
  BNPL_ONBOARDING_START: 'bnpl_onboarding_start',
  BNPL_ONBOARDING_WELCOME: 'bnpl_onboarding_welcome',
  BNPL_ONBOARDING_STEP1: 'bnpl_onboarding_step1',
  BNPL_ONBOARDING_STEP2: 'bnpl_onboarding_step2',
  BNPL_ONBOARDING_CONGRATS: 'bnpl_onboarding_congrats',
} as const;
export type BrazeEventType = (typeof BrazeEventType)[keyof typeof BrazeEventType];

/** What the engagement service remembers of a shop keeper. */
export const BrazeCustomAttributeType = {
  MARKETPLACE_CLIENT: 'marketplace_client',
  OPL_ZONE: 'opl_zone',
  STORE_NAME: 'store_name',
  BUSINESS_LINE: 'business_line',
} as const;
export type BrazeCustomAttributeType = (typeof BrazeCustomAttributeType)[keyof typeof BrazeCustomAttributeType];

export const BrazeListenerType = { IN_APP_MESSAGE_RECEIVED: 'inAppBrazeMessageReceived' } as const;
