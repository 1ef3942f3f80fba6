/*
 * Shows a line's total and, if today's price differs from the one in the basket, how it has moved.
 * The cases are taken in order, each relying on the earlier ones having returned: unchanged or
 * unavailable, offer with a risen price, offer with a fallen price, and last a change without an
 * offer.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPriceMarketplace as money, type Cents } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';

/** Of the whole line. */
interface LinePriceProps {
  /** At the price at which it was put into the basket. */
  total: Cents;
  /** At today's price. */
  freshTotal: Cents;
  /** Before the offer; 0 without one. */
  oldTotal: Cents;
  outOfStock: boolean;
}

/**
 * Without a colour the headline keeps its own default.
 */
const Total = ({ cents, color }: { cents: Cents; color?: number }) => (
  <TypographyLegacy.Headline color={color}>{money(cents)}</TypographyLegacy.Headline>
);

const Struck = ({ cents, color }: { cents: Cents; color: number }) => (
  <TypographyLegacy.CaptionSmall color={color} style={styles.struck}>
    {money(cents)}
  </TypographyLegacy.CaptionSmall>
);

/** What a line costs, and how that has changed. */
export function LinePrice({ total, freshTotal, oldTotal, outOfStock }: LinePriceProps) {
  const texts = useTranslation().t.basketCheckout.basketChanges;
  const Small = TypographyLegacy.CaptionSmall;
  const isOffer = oldTotal > 0;

  // An unavailable line keeps the price it was put in at, in a muted colour, and any change since
  // then goes unmentioned.
  if (outOfStock || freshTotal === total) {
    return (
      <View style={styles.row}>
        <Total cents={total} color={outOfStock ? FontColor.MEDIUM : FontColor.DARK} />
        {isOffer && <Struck cents={oldTotal} color={outOfStock ? FontColor.MEDIUM : FontColor.DANGER} />}
      </View>
    );
  }

  const hasRisen = freshTotal > total;
  // Here the old price is left out: the person sees just today's total, marked as new.
  if (isOffer && hasRisen) {
    return (
      <View style={styles.row}>
        <Total cents={freshTotal} />
        <Small>{texts.newPrice}</Small>
      </View>
    );
  }

  const arrow = hasRisen ? (
    <TablerIcon name="arrow-up" size={gridUnits(2)} color={COLORS.DANGER[600]} />
  ) : (
    <TablerIcon name="arrow-down" size={gridUnits(2)} color={COLORS.SUCCESS[500]} />
  );
  // Only a fallen price gets this far with an offer, so the arrow points down. The saving is
  // measured from the price before the offer: 1500 before and 1000 today give 500, even if the
  // basket held 1200.
  if (isOffer) {
    return (
      <View>
        <View style={styles.row}>
          {arrow}
          <Total cents={freshTotal} />
          <Struck cents={oldTotal} color={FontColor.DANGER} />
        </View>
        <Small color={FontColor.SUCCESS}>{texts.incrementPrice(money(oldTotal - freshTotal))}</Small>
      </View>
    );
  }

  // Colour and arrow carry the direction, so the amount is given without a sign: from 1200 to 1000
  // shows 200, with 1200 struck through below.
  const color = hasRisen ? FontColor.DANGER600 : FontColor.SUCCESS;
  const change = hasRisen ? texts.decrementPrice : texts.incrementPrice;
  return (
    <View>
      <View style={styles.row}>
        {arrow}
        <Total cents={freshTotal} color={color} />
        <Small color={color}>{change(money(Math.abs(freshTotal - total)))}</Small>
      </View>
      <View style={styles.row}>
        <Small color={FontColor.MEDIUM}>{texts.beforePrice}</Small>
        <Struck cents={total} color={FontColor.MEDIUM} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridUnits(0.75) },
  struck: { textDecorationLine: 'line-through' },
});
