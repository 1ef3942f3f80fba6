/*
 * Lists subtotal, taxes and total of the basket, and below them the suggested sale with the gain
 * it leaves. The figures come from useDeliverablePrices, whose userLocationId also goes into the
 * event that tells of the basket being viewed.
 */
import { StyleSheet, View } from 'react-native';
import { PriceRow, PriceSeparator, styles as priceBox } from '@/components/basket/PriceBox';
import { useDeliverablePrices, type PricedBasket } from '@/components/basket/useDeliverablePrices';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor } from '@/components/typography/TypographyLegacy';
import { basketToBasketEventParams } from '@/domain/marketplace/eventParams';
import { EventType } from '@/domain/tracking/analytics';
import { useOnce } from '@/state/hooks/useOnce';
import { tell, useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/** What the basket costs, and what the shop would earn with it. */
export function BasketSummary(priced: PricedBasket) {
  const texts = useTranslation().t.basketCheckout.shoppingBasket.purchaseSummary;
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { prices, suggestedSale, userLocationId } = useDeliverablePrices(priced);

  // The parameters are built inside the callback, so that work too is left to tell and not done
  // while drawing.
  const sendViewBasketEvent = () =>
    tell(() => sendAnalyticsEvent(EventType.VIEW_BASKET, basketToBasketEventParams(priced.basket, userLocationId)));
  // Waits for the location, because the event's parameters are built from it.
  useOnce(sendViewBasketEvent, userLocationId !== undefined);

  // Tax rows are keyed by type, so a type may occur only once in the breakdown. The gain is
  // reckoned after taxes: a suggested sale of 15000 against a total of 12000 gives 3000.
  return (
    <View style={styles.boxes}>
      <View style={priceBox.box}>
        <PriceRow label={texts.subtotal} amount={prices.priceBeforeTaxes} />
        {prices.taxesBreakdown.map(({ type, cost }) => (
          <PriceRow key={type} label={texts.taxes[type]} amount={cost} color={FontColor.MEDIUM} />
        ))}
        <PriceSeparator />
        <PriceRow label={texts.totalToPay} amount={prices.priceAfterTaxes} strong="all" />
      </View>
      <View style={[priceBox.box, styles.sale]}>
        <PriceRow label={texts.suggestedSale} amount={suggestedSale} color={FontColor.SUCCESS} strong="amount" />
        <PriceRow
          label={texts.gain}
          amount={suggestedSale - prices.priceAfterTaxes}
          color={FontColor.SUCCESS}
          strong="amount"
        />
      </View>
    </View>
  );
}

/**
 * sale follows the shared box style in the array, which is how it takes the border away.
 */
const styles = StyleSheet.create({
  boxes: { gap: gridUnits(1.5) },
  sale: { borderWidth: 0, backgroundColor: COLORS.SUCCESS[100] },
});
