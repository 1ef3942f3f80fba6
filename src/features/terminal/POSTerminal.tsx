import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { DetailLoader } from '@/components/marketplace/DetailLoader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { productToBasketEventParams } from '@/domain/marketplace/eventParams';
import type { Product } from '@/domain/marketplace/Product';
import { formatPriceMarketplace } from '@/domain/money';
import { EventType } from '@/domain/tracking/analytics';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useFetchBasket, useGetProductQuantity, useSetQuantity } from '@/state/basket';
import { useProductDetails } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useProductsList } from '@/state/productLists';
import { useUserLocationId } from '@/state/session';
import { tell, useSendAnalyticsEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useIsTakingOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';
import { terminalAt } from './shop/terminalAt';
import { TerminalBenefits } from './shop/TerminalBenefits';

/** The terminal's product where the search finds none. */
const POS_TERMINAL_ID = 'd0bcefe3-22ad-4ed7-b774-df54f93913f7';

/** Shown crossed out, whatever the product's own prices. */
const DISCOUNTED_PRICE_PLACEHOLDER = '$499.00';

const screen = MarketplaceFlowScreen.POS_TERMINAL;

/** The page that tells the terminal's benefits and sells it. */
export function POSTerminal() {
  const search = useProductsList({ query: 'TPV', numberOfItems: 1 });
  const detail = useProductDetails(search.products[0]?.productId ?? POS_TERMINAL_ID);
  const held = useFetchBasket({ enabled: false });
  useReportFailure(search.error, screen);

  if (search.isLoading) return <DetailLoader />;
  if (detail.product && held.basket) {
    return (
      <SafeAreaScreen withoutBottomOffset={false}>
        <ScrollView bounces={false} overScrollMode="never">
          <TerminalBenefits />
          <Offer product={detail.product} />
        </ScrollView>
      </SafeAreaScreen>
    );
  }
  const failed = [detail, held].find((read) => read.error && !read.data && !read.isFetching);
  return failed ? <ReadFailure error={failed.error} screen={screen} onRetry={failed.refetch} /> : <DetailLoader />;
}

function Offer({ product }: { product: Product }) {
  const { t } = useTranslation();
  const { userLocationId } = useUserLocationId();
  const getProductQuantity = useGetProductQuantity();
  const setQuantity = useSetQuantity();
  const attempt = useBasketAttempt(screen);
  const isTakingOut = useIsTakingOut();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { prices, quantityAvailable } = terminalAt(product, userLocationId);

  const { submit, isSubmitting } = useSubmit(async () => {
    const units = getProductQuantity(product.productId) + product.displaySize;
    if (!(await attempt(() => setQuantity(product, units)))) return;
    tell(() => sendAnalyticsEvent(EventType.ADD_TO_BASKET, productToBasketEventParams(product, userLocationId)));
  });

  return (
    <View style={styles.offer}>
      <View style={styles.prices}>
        <TypographyLegacy.H2>{formatPriceMarketplace(prices.priceAfterTaxes)}</TypographyLegacy.H2>
        <TypographyLegacy.Paragraph color={FontColor.DANGER} style={styles.crossedOut}>
          {DISCOUNTED_PRICE_PLACEHOLDER}
        </TypographyLegacy.Paragraph>
      </View>
      <TypographyLegacy.Caption>{t.marketplace.terminalProductContent}</TypographyLegacy.Caption>
      <Button.Primary
        title={quantityAvailable > 0 ? t.marketplace.acquireNow : t.productCard.soldOut}
        disabled={quantityAvailable <= 0}
        isLoading={isSubmitting || isTakingOut}
        onPress={submit}
        style={styles.buy}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { gap: gridUnits(0.5), padding: gridUnits(2) },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: gridUnits(1) },
  crossedOut: { textDecorationLine: 'line-through' },
  buy: { marginTop: gridUnits(1.5) },
});
