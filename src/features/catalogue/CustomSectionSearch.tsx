/*
 * Reads the products of the custom section, narrowed to the saved category, and leaves their
 * display to the shared filtered screen. The filter's state feeds the request as well as the
 * controls, so choosing a category there leads to a new read here.
 */
import { useEffect } from 'react';
import { CategoryFilterOptions } from '@/domain/marketplace/Category';
import { EventType, GTagSelectItemSource } from '@/domain/tracking/analytics';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useAnalytics, useParams } from '@/ports/accessors';
import { useCustomSection } from '@/state/productLists';
import { FilteredProducts, useSavedFilter } from './FilteredProducts';
import { PAGE_SIZE } from './grid/listState';

/** The service has one such section at a time, so its name is not part of the request. */
export function CustomSectionSearch() {
  const { customSectionName, categoryName } = useParams(MarketplaceFlowScreen.CUSTOM_SECTION_PRODUCTS_SEARCH);
  const filter = useSavedFilter(categoryName);
  const read = useCustomSection({
    sort: 'ASC',
    numberOfItems: PAGE_SIZE,
    categoryName: filter.savedFilterOption ?? '',
  });

  const { analytics } = useAnalytics();
  useEffect(() => {
    // Both events depend on the section's name alone: a change of filter does not send them again,
    // and a route without a name sends neither.
    if (!customSectionName) return;
    void analytics.logEvent(EventType.CUSTOM_SECTION, { customSectionName });
    void analytics.logGTagViewItemList({ itemListId: GTagSelectItemSource.CUSTOM_SECTIONS });
  }, [analytics, customSectionName]);

  // No whenEmpty is given, so a category without products leaves the filter in view and another
  // one can be chosen.
  return (
    <FilteredProducts
      {...filter}
      read={read}
      categoryFilterOption={CategoryFilterOptions.ONLY_CUSTOM_SECTION}
      presentationSource={GTagSelectItemSource.CUSTOM_SECTIONS}
    />
  );
}
