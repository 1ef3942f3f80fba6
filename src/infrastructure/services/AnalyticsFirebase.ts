import * as kit from '@/platform/kits/analytics';
import type { Analytics, GTagItem } from '@/ports/tracking';

const gTagItemToDomainItem = ({ itemBrand, itemId, itemCategory, itemName, price }: GTagItem) => ({
  item_brand: itemBrand,
  item_id: itemId,
  item_category: itemCategory,
  item_name: itemName,
  price,
});

type Params<K extends keyof Analytics> = Parameters<Analytics[K]>[0];

export class AnalyticsFirebase implements Analytics {
  logEvent = (name: string, params?: object) => kit.logEvent(name, params);
  setUserId = (id: string) => kit.setUserId(id);
  setCurrentScreen = (screenName: string) =>
    kit.logEvent('screen_view', { screen_name: screenName, screen_class: screenName });

  /** Errors go to the crash reporter. */
  recordError = async () => undefined;

  logGTagSelectContentEvent = (params: object) => kit.logEvent('select_content', params);
  logGTagSearchEvent = (params: object) => kit.logEvent('search', params);
  logGTagViewPromotionEvent = (params: object) => kit.logEvent('view_promotion', params);

  logGTagViewItemList = ({ itemListId, itemListName }: Params<'logGTagViewItemList'>) =>
    kit.logEvent('view_item_list', { item_list_id: itemListId, item_list_name: itemListName });

  logGTagViewItem = ({ currency, value, items }: Params<'logGTagViewItem'>) =>
    kit.logEvent('view_item', { currency, value, items });

  logGTagSelectItem = ({ contentType, itemListId, itemListName, ...item }: Params<'logGTagSelectItem'>) =>
    kit.logEvent('select_item', {
      items: [gTagItemToDomainItem(item)],
      content_type: contentType,
      item_list_id: itemListId,
      item_list_name: itemListName,
    });

  logGTagAddShippingInfo = ({ items, coupon, value }: Params<'logGTagAddShippingInfo'>) =>
    kit.logEvent('add_shipping_info', { items: items?.map(gTagItemToDomainItem), coupon, value });

  logGTagAddPaymentInfo = ({ items, currency, coupon, value, paymentType }: Params<'logGTagAddPaymentInfo'>) =>
    kit.logEvent('add_payment_info', {
      items: items?.map(gTagItemToDomainItem),
      currency,
      coupon,
      value,
      payment_type: paymentType,
    });

  logGTagViewCart = () => kit.logEvent('view_cart');
}
