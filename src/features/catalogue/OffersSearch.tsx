import { useEffect } from 'react';
import { NoResultsInSearch } from '@/components/marketplace/NoResultsInSearch';
import { CategoryFilterOptions } from '@/domain/marketplace/Category';
import { EventType, GTagSelectItemSource } from '@/domain/tracking/analytics';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useAnalytics, useParams } from '@/ports/accessors';
import { useOffers } from '@/state/productLists';
import { useUserLocationId } from '@/state/session';
import { FilteredProducts, useSavedFilter } from './FilteredProducts';
import { PAGE_SIZE } from './grid/listState';

export function OffersSearch() {
  const filter = useSavedFilter(useParams(MarketplaceFlowScreen.OFFERS_SEARCH).categoryName);
  const { userLocationId } = useUserLocationId();
  const read = useOffers({
    sort: 'ASC',
    numberOfItems: PAGE_SIZE,
    locationId: parseInt(userLocationId ?? '', 10) || 0,
    categoryName: filter.savedFilterOption ?? '',
  });

  const { analytics } = useAnalytics();
  useEffect(() => {
    void analytics.logEvent(EventType.TOLVEK_OFFERS);
    void analytics.logGTagViewItemList({ itemListId: GTagSelectItemSource.PROMOTIONS });
  }, [analytics]);

  return (
    <FilteredProducts
      {...filter}
      read={read}
      categoryFilterOption={CategoryFilterOptions.ONLY_OFFERS}
      presentationSource={GTagSelectItemSource.PROMOTIONS}
      whenEmpty={<NoResultsInSearch hideNotification />}
    />
  );
}
