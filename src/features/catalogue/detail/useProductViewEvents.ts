/*
 * Reports one view of a product to two trackers, and a promotion besides where there is a
 * discount. The effect waits until both the product and the location are there, then hands them to
 * the effect event, which builds the parameters. Nothing is returned to the caller.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  marketplaceProductViewedEventParams,
  productToGTagViewPromotionEventParams,
} from '@/domain/marketplace/eventParams';
import type { Product } from '@/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '@/domain/marketplace/productAtLocation';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { useAnalytics } from '@/ports/accessors';
import { tell, useSendBrazeEvent } from '@/state/tracking';

/** Tells that a product is being looked at, once it and the shop's location are known. */
export function useProductViewEvents(product: Product | undefined, userLocationId: string | undefined, source: string) {
  const { analytics } = useAnalytics();
  const { sendBrazeEvent } = useSendBrazeEvent();

  // As an effect event it reads the current source and trackers without their being dependencies,
  // so a change of those alone does not report the view again.
  const tellOf = useEffectEvent((viewed: Product, locationId: string) => {
    const prices = productPricesFromProductLocationsGivenUserLocationId(viewed.locations, locationId);
    tell(() => sendBrazeEvent(BrazeEventType.PRODUCT_VIEWED, marketplaceProductViewedEventParams(viewed, locationId)));
    // Prices are in cents and the event takes whole units, so 3013 is sent as 30.13.
    tell(() =>
      analytics.logGTagSelectItem({
        contentType: source,
        itemBrand: viewed.brands.mainBrand.name,
        itemCategory: viewed.categories.mainCategory?.name ?? '',
        itemId: viewed.externalId,
        itemName: viewed.name,
        price: prices.priceAfterTaxes / 100,
        itemListId: source,
        itemListName: source,
      }),
    );
    if (prices.discountRate) {
      tell(() =>
        analytics.logGTagViewPromotionEvent(productToGTagViewPromotionEventParams(viewed, locationId, new Date())),
      );
    }
  });
  // Dependencies are compared by identity: a new object for the same product counts as another
  // view.
  useEffect(() => {
    if (product && userLocationId) tellOf(product, userLocationId);
  }, [product, userLocationId]);
}
