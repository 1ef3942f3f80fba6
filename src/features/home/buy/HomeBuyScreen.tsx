import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { lookUpTerms } from '@/domain/financing/vocabulary';
import { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { GTagSelectItemSource } from '@/domain/tracking/analytics';
import type { RestockParams } from '@/navigation/homeParams';
import { RootFlowName } from '@/navigation/routes';
import { useIsFocused } from '@/ports/accessors';
import { useCheckCreditStatus } from '@/state/financing';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { ofLaunch } from '@/state/operations';
import { useFetchTermsAndPolitics, useShopkeeperRoleDependantFeatures } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { BannersCarousel } from './BannersCarousel';
import { BrandsCarousel } from './BrandsCarousel';
import { FinancesBannersCarousel } from './FinancesBannersCarousel';
import { FreeShippingBanner } from './FreeShippingBanner';
import { GridCard } from './GridCard';
import { HomeLoader } from './HomeLoader';
import { NewReleasesBanner } from './NewReleasesBanner';
import { ProductsCarousel } from './ProductsCarousel';
import { DeliveryReviewSheet } from './review/DeliveryReviewSheet';
import { isFirstLoad, useHomeBuyScreenViewModel } from './useHomeBuyScreenViewModel';

/** A lender's offer, with its terms unless they could not be read. Nothing else leads to the lender. */
function useCreditOffer() {
  const { creditStatus } = useShopkeeperRoleDependantFeatures(RootFlowName.MARKETPLACE, ofLaunch);
  const status = useCheckCreditStatus(ofLaunch);
  const isLoadingOffer = isFirstLoad(status);
  useOnFocus(() => status.isError && status.refetch());

  const fileType = creditStatus?.preAuthorized && lookUpTerms[creditStatus.preAuthorized];
  const { data, isLoading } = useFetchTermsAndPolitics(fileType || lookUpTerms.PROPAGA, {
    enabled: Boolean(fileType),
  });
  const offer = creditStatus && fileType && !isLoading ? { creditStatus, termsAndConditions: data } : undefined;
  return { offer, isLoadingOffer };
}

export function HomeBuyScreen({ paymentMethodSelected }: Pick<RestockParams, 'paymentMethodSelected'>) {
  const { t } = useTranslation();
  const home = useHomeBuyScreenViewModel();
  const isFocused = useIsFocused();
  const { offer, isLoadingOffer } = useCreditOffer();
  const scroll = useRef<ScrollView>(null);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  // Read while nobody looks, so that prices and stock are fresh on the return.
  const refreshProducts = useEffectEvent(() => home.refetchProducts());
  useEffect(() => {
    if (!isFocused) refreshProducts();
  }, [isFocused]);

  const isBackFromCredit = isFocused && paymentMethodSelected === PaymentOptionName.TOLVEK_CREDIT;
  const [wasBackFromCredit, setWasBackFromCredit] = useState(false);
  const [isCreditNoticeShown, setIsCreditNoticeShown] = useState(false);
  if (isBackFromCredit !== wasBackFromCredit) {
    setWasBackFromCredit(isBackFromCredit);
    if (isBackFromCredit) setIsCreditNoticeShown(true);
  }

  const isLoading = home.isLoadingData || isLoadingOffer;
  // By its key it outlives the loader.
  const review = <DeliveryReviewSheet key="review" canOpen={isFocused && !isLoading} />;
  if (isLoading)
    return (
      <SafeAreaScreen>
        <HomeLoader />
        {review}
      </SafeAreaScreen>
    );

  const { categories, categoriesError, discounts, customSection, userLocationId } = home;
  const sectionName = customSection.name || t.home.unnamedSection;
  return (
    <SafeAreaScreen>
      <ScrollView ref={scroll}>
        <BannersCarousel banners={home.banners} />
        <GridCard title={t.restock.categories} items={categories}>
          {home.isLoadingCategories && (
            <ActivityIndicator
              size="large"
              accessibilityLabel={t.common.loading}
              color={COLORS.PRIMARY[400]}
              style={styles.inCard}
            />
          )}
          {categories.length === 0 && categoriesError && (
            <ReadFailure
              sharesScreen
              error={categoriesError}
              screen={RootFlowName.HOME}
              onRetry={home.retryFailedReads}
              style={styles.inCard}
            />
          )}
        </GridCard>
        {offer && <FinancesBannersCarousel {...offer} />}
        <BrandsCarousel />
        <ProductsCarousel
          carouselTitle={t.marketplace.offers}
          products={discounts.products}
          totalProducts={discounts.total}
          userLocationId={userLocationId}
          presentationSource={GTagSelectItemSource.PROMOTIONS}
          onSeeMorePress={home.handleSeeMoreDiscountedProductsPress}
          onProductPress={home.handleDiscountedProductPress}
        />
        <ProductsCarousel
          carouselTitle={sectionName}
          products={customSection.products}
          totalProducts={customSection.total}
          userLocationId={userLocationId}
          presentationSource={GTagSelectItemSource.CUSTOM_SECTIONS}
          onSeeMorePress={() => home.handleSeeMoreCustomSectionProductsPress(sectionName)}
        />
        <NewReleasesBanner />
        {home.isFreeDeliveryAvailable && <FreeShippingBanner />}
        <Button.Tertiary
          title={t.restock.returnToStart}
          onPress={() => scroll.current?.scrollTo({ y: 0, animated: true })}
          style={styles.toTop}
        />
      </ScrollView>
      <UndoNotification.BnplWarning
        isNotificationShown={isCreditNoticeShown}
        setIsNotificationShown={setIsCreditNoticeShown}
      />
      {review}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  inCard: { flexBasis: 'auto', paddingVertical: gridUnits(2) },
  toTop: { margin: gridUnits(2) },
});
