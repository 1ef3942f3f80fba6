import { StyleSheet, View } from 'react-native';
import { cubeSendImage } from '@/assets/basket/pictures';
import { PriceRow, PriceSeparator, styles as priceBox } from '@/components/basket/PriceBox';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor } from '@/components/typography/TypographyLegacy';
import type { Cents } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import type { OrderAmounts } from './useOrderAmounts';

interface BasketBreakdownProps extends OrderAmounts {
  /** Given where the coupon leaves lines out. */
  onExcludedItems?: () => void;
}

interface PriceBreakdownProps extends Pick<
  BasketBreakdownProps,
  'delivery' | 'discount' | 'total' | 'onExcludedItems'
> {
  /** The subtotal first, then the taxes. */
  rows: { label: string; amount: Cents }[];
}

/** Every price of the order that is about to be placed. */
export function BasketBreakdown({ subtotal, taxes, ...others }: BasketBreakdownProps) {
  const labels = useTranslation().t.productCard.priceBreakdown;
  const taxRows = taxes.map(({ type, cost }) => ({ label: labels.taxes[type] ?? '', amount: cost }));
  return <PriceBreakdown {...others} rows={[{ label: labels.subtotal, amount: subtotal }, ...taxRows]} />;
}

function PriceBreakdown({ rows, delivery, discount, total, onExcludedItems }: PriceBreakdownProps) {
  const { t } = useTranslation();
  const { validation, excludedItems } = t.basketCheckout;
  const green = { size: gridUnits(2), color: COLORS.SUCCESS[500] };
  return (
    <View style={priceBox.box}>
      {rows.map((row, index) => (
        <PriceRow key={index} {...row} color={index ? FontColor.MEDIUM : FontColor.DARK} />
      ))}
      <PriceSeparator />
      <PriceRow
        icon={<Picture source={cubeSendImage} style={styles.parcel} />}
        label={validation.delivery}
        amount={delivery || t.orderDetail.free}
        color={FontColor.SUCCESS}
      />
      {discount !== 0 && (
        <PriceRow
          icon={<TablerIcon name="ticket" {...green} />}
          label={validation.discount}
          control={
            onExcludedItems && (
              <TablerIcon
                name="info-circle"
                {...green}
                aria-label={excludedItems.header.title}
                onPress={onExcludedItems}
              />
            )
          }
          sign="-"
          amount={discount}
          color={FontColor.SUCCESS}
        />
      )}
      <PriceSeparator />
      <PriceRow label={validation.totalToPay} amount={total} strong="all" />
    </View>
  );
}

const styles = StyleSheet.create({ parcel: { width: gridUnits(2), height: gridUnits(2) } });
