/*
 * Shows one order of the list as a card that opens its detail when pressed. The state of the order
 * selects both the text and the colours of a pill beside the picture; rows for the dates and the
 * total price follow below. The card fetches nothing itself and works from the list element alone.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PriceRow, PriceSeparator } from '@/components/basket/PriceBox';
import { Card } from '@/components/layout/Card';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDayMonthYear } from '@/domain/dates';
import { OrderState, type OrderListElement } from '@/domain/marketplace/Order';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Takes the light shade for the background and the stronger one of the same palette for the text,
 * so a state needs to name just its palette.
 */
const toned = (palette: { 100: string; 500: string }) => ({ backgroundColor: palette[100], color: palette[500] });
/**
 * Neutral grey tones for orders that are not settled yet.
 */
const waiting = { backgroundColor: COLORS.SURFACE[400], color: COLORS.SURFACE[700] };

/**
 * As a Record over OrderState, this table stops compiling when a state is added without colours.
 * Cancelled, being cancelled and rejected look the same, so the text in the pill has to tell them
 * apart.
 */
const pillColors: Record<OrderState, { backgroundColor: string; color: string }> = {
  VALIDATION_IN_PROGRESS: waiting,
  CREATION_IN_PROCESS: waiting,
  CREATED: toned(COLORS.PRIMARY),
  IN_DELIVERY: toned(COLORS.WARNING),
  COMPLETED: toned(COLORS.SUCCESS),
  CANCELLED: toned(COLORS.DANGER),
  CANCELLATION_IN_PROGRESS: toned(COLORS.DANGER),
  REJECTED: toned(COLORS.DANGER),
};

/**
 * Passes a missing date through as undefined instead of formatting it: an order without a delivery
 * date gives its row an undefined amount.
 */
const dayOf = (date?: Date) => date && dateToDayMonthYear(date);

export function OrderCard({ order, style }: { order: OrderListElement; style?: StyleProp<ViewStyle> }) {
  const texts = useTranslation().t.orders;
  const { currentFlow } = useNavigation(RootFlowName.ORDERS);
  // The caller's style comes after the card's own, so it wins where both set the same property.
  return (
    <Card onPress={() => currentFlow.pushToOrderDetail({ orderId: order.orderId })} style={[styles.card, style]}>
      <View style={styles.rows}>
        <View style={styles.top}>
          <ProductPicture uri={order.imageUrl} style={styles.picture} />
          <View style={styles.state}>
            <TypographyLegacy.Caption>{texts.state}</TypographyLegacy.Caption>
            <TypographyLegacy.CaptionSemiBold style={[styles.pill, pillColors[order.state]]}>
              {texts.orderStates[order.state]}
            </TypographyLegacy.CaptionSemiBold>
          </View>
        </View>
        <PriceSeparator />
        <PriceRow label={texts.orderDate} amount={dayOf(order.createdAt)} color={FontColor.MEDIUM} />
        <PriceRow label={texts.deliveryDate} amount={dayOf(order.deliveryDate)} color={FontColor.MEDIUM} />
        <PriceRow label={texts.totalPrice} amount={order.finalPrice} strong="amount" />
      </View>
    </Card>
  );
}

/**
 * The state column takes the width left beside the picture, while flex-start keeps the pill as
 * narrow as its text. The hidden overflow is needed because iOS does not clip the background of a
 * text to its rounded corners otherwise.
 */
const styles = StyleSheet.create({
  card: Elevations.level1,
  rows: { gap: gridUnits(0.75), padding: gridUnits(1.5) },
  top: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(2) },
  picture: { width: 64, height: 64 },
  state: { flex: 1, alignItems: 'flex-start', gap: gridUnits(0.5) },
  pill: {
    paddingHorizontal: gridUnits(1.5),
    paddingVertical: gridUnits(0.25),
    borderRadius: gridUnits(1.5),
    overflow: 'hidden',
  },
});
