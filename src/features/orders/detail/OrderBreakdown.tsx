import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { cubeSendImage } from '@/assets/basket/pictures';
import { PriceRow, PriceSeparator, styles as priceBox } from '@/components/basket/PriceBox';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor } from '@/components/typography/TypographyLegacy';
import type { Cents } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';

interface OrderBreakdownProps {
  /** The subtotal first, then the taxes. */
  dropdownElements: { label: string; amount?: Cents }[];
  order: {
    prices: { deliveryCost?: Cents; couponDiscount?: Cents; finalPrice?: Cents };
    creditTransactionInfo?: { interests: Cents };
  };
  style?: StyleProp<ViewStyle>;
}

/** Every price of an order. It adds up nothing itself. */
export function OrderBreakdown({ dropdownElements, order, style }: OrderBreakdownProps) {
  const { t } = useTranslation();
  const texts = t.basketCheckout.validation;
  const { deliveryCost, couponDiscount, finalPrice } = order.prices;
  const interests = order.creditTransactionInfo?.interests;
  const isFree = deliveryCost != null && deliveryCost <= 0;
  const saving = { color: FontColor.SUCCESS, strong: 'all' } as const;
  return (
    <View style={[priceBox.box, style]}>
      {dropdownElements.map(({ label, amount }, index) => (
        <PriceRow key={label} label={label} amount={amount} color={index ? FontColor.MEDIUM : FontColor.DARK} />
      ))}
      {!!interests && <PriceRow label={texts.ratePropaga} sign="+" amount={interests} color={FontColor.MEDIUM} />}
      {!isFree && <PriceRow label={texts.delivery} sign="+" amount={deliveryCost} color={FontColor.MEDIUM} />}
      {/* With nothing between them the two lines are one. */}
      {(isFree || !!couponDiscount) && <PriceSeparator />}
      {isFree && (
        <PriceRow
          {...saving}
          icon={<TablerIcon name="ticket" size={gridUnits(2)} color={COLORS.SUCCESS[500]} />}
          label={texts.delivery}
          amount={t.orderDetail.free}
        />
      )}
      {!!couponDiscount && (
        <PriceRow
          {...saving}
          icon={<Picture source={cubeSendImage} style={styles.parcel} />}
          label={texts.discount}
          sign="-"
          amount={couponDiscount}
        />
      )}
      <PriceSeparator />
      <PriceRow label={texts.totalToPay} amount={finalPrice} strong="all" />
    </View>
  );
}

const styles = StyleSheet.create({ parcel: { width: gridUnits(2), height: gridUnits(2) } });
