import type { Pesos, Cents } from '@/domain/money';

type EventParams = Record<string, unknown>;

/** One product, as the recommended events take it. */
export interface GTagItem {
  itemBrand: string;
  itemId: string;
  itemCategory: string;
  itemName: string;
  price: Pesos;
}

/** Nobody waits for tracking or handles its failures. */
export interface Analytics {
  logEvent(name: string, params?: EventParams): Promise<void>;
  setUserId(id: string): Promise<void>;
  setCurrentScreen(screenName: string): Promise<void>;
  recordError(error: unknown): Promise<void>;
  logGTagSelectContentEvent(params: EventParams): Promise<void>;
  logGTagSearchEvent(params: EventParams): Promise<void>;
  logGTagViewPromotionEvent(params: EventParams): Promise<void>;
  logGTagViewItemList(params: { itemListId?: string; itemListName?: string }): Promise<void>;
  logGTagViewItem(params: { currency?: string; value?: Pesos; items?: EventParams[] }): Promise<void>;
  logGTagSelectItem(item: GTagItem & { contentType: string; itemListId: string; itemListName: string }): Promise<void>;
  logGTagAddShippingInfo(params: { items?: GTagItem[]; coupon?: string; value?: Pesos }): Promise<void>;
  logGTagAddPaymentInfo(params: {
    items?: GTagItem[];
    currency?: string;
    coupon?: string;
    value?: Cents;
    paymentType?: string;
  }): Promise<void>;
  logGTagViewCart(): Promise<void>;
}

export interface BrazePurchase {
  productId: string;
  /** Pesos, as a decimal number in text. */
  price: string;
  currencyCode: string;
  quantity: number;
  params: { isFirstPurchase: boolean };
}

export interface Braze {
  getTrackingId(): Promise<string>;
  logPurchaseEvent(purchase: BrazePurchase): void;
  changeUser(user: { user_id: string }): void;
  logEvent(name: string, properties?: EventParams): void;
  setUserPhoneNumber(phone: string): void;
  setUserCity(city: string): void;
  setCustomAttribute(name: string, value: unknown): void;
}

export interface AppsFlyer {
  logEvent(name: string, params?: EventParams): Promise<void>;
}

/** Any value as the error, and what describes the situation. */
export interface CrashReport extends Record<string, unknown> {
  error: unknown;
}

export interface Crashlytics {
  log(text: string): void;
  recordError(report: CrashReport): void;
  /** Never fails. */
  registerUser(id: string): Promise<void>;
}
