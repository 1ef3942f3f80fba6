import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { UserInformation } from '@/domain/session/UserInformation';
import { EventType, OnClickEventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useFetchDeliveryDay } from '@/state/delivery';
import { useReportFailure } from '@/state/errorBus';
import { useHomeReads } from '@/state/home';
import { useToday } from '@/state/hooks/useToday';
import { ofLaunch } from '@/state/operations';
import { useGetUserInformation } from '@/state/session';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { isFreeDeliveryAvailable } from './freeDelivery';

/** A read that failed counts as loading again when it is repeated, and must not take the whole home away then. */
export const isFirstLoad = (read: { isLoading: boolean; isFetched: boolean }) => read.isLoading && !read.isFetched;

export function useHomeBuyScreenViewModel() {
  const queryClient = useQueryClient();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();

  const { userLocationId, banners, categories, offers, section } = useHomeReads();

  useReportFailure(banners.error, RootFlowName.HOME);
  useReportFailure(categories.error, RootFlowName.HOME);
  useReportFailure(offers.error, RootFlowName.HOME);
  const sectionError = section.error;
  useEffect(() => {
    if (sectionError) console.error('customSectionsError', sectionError);
  }, [sectionError]);

  const today = useToday();
  const { userInformation } = useGetUserInformation(ofLaunch);
  const { day } = useFetchDeliveryDay();

  const recordOfferPress = (event: OnClickEventType) =>
    void sendAnalyticsEvent(EventType.ON_CLICK_PRODUCT_WITH_OFFER, { event });

  return {
    isLoadingData: [banners, categories, offers, section].some(isFirstLoad),
    banners: banners.banners,
    categories: categories.categories,
    isLoadingCategories: categories.isLoading,
    categoriesError: categories.error,
    discounts: { total: offers.total, products: offers.products },
    customSection: { name: section.customSectionName, products: section.products, total: section.total },
    userLocationId,
    isFreeDeliveryAvailable: isFreeDeliveryAvailable(UserInformation.getDeliveryDay(userInformation) || day, today),
    handleDiscountedProductPress: () => recordOfferPress(OnClickEventType.OFFER_DETAIL),
    handleSeeMoreDiscountedProductsPress() {
      recordOfferPress(OnClickEventType.SEE_ALL_OFFERS);
      currentFlow.pushToOffersSearch();
    },
    handleSeeMoreCustomSectionProductsPress(customSectionName: string) {
      sendBrazeEvent(BrazeEventType.SECTION_CLICKED, { customcategory_name: customSectionName });
      currentFlow.pushToCustomSectionProductsSearch({ customSectionName });
    },
    /** Both lists together: a product may stand in both, and has one price. */
    refetchProducts() {
      // Without a location this read is switched off, but `refetch` would send it all the same.
      if (userLocationId) void offers.refetch();
      void section.refetch();
    },
    /** The header's and the tabs' reads too: whatever took the categories away has mostly taken them. */
    retryFailedReads: () =>
      queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' }),
  };
}
