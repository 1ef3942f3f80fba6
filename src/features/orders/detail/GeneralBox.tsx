import type { ReactNode } from 'react';
import { View } from 'react-native';
import { propagaLogoDark } from '@/assets/logo/logo';
import { PriceSeparator, styles as priceBox } from '@/components/basket/PriceBox';
import { Picture } from '@/components/pictures/Picture';
import { getPixelsHeight, getPixelsWidth } from '@/components/tokens/pixels';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatInSpanish } from '@/domain/dates';
import type { Address } from '@/domain/location';
import { addressToLines } from '@/domain/marketplace/addressLines';
import type { Order } from '@/domain/marketplace/Order';
import { PaymentMethod, translatePaymentMethod } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';

/** "05 jun 24" */
export const toShortDate = (date: Date) => formatInSpanish(date, 'dd MMM yy');

const Value = ({ children }: { children: string }) => (
  <TypographyLegacy.Caption color={FontColor.MEDIUM}>{children}</TypographyLegacy.Caption>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <>
    <View style={priceBox.row}>
      <TypographyLegacy.Caption>{label}</TypographyLegacy.Caption>
      {children}
    </View>
    <PriceSeparator />
  </>
);

function PaymentMethodType({ paymentMethod }: { paymentMethod?: PaymentMethod }) {
  const { t } = useTranslation();
  return paymentMethod === 'CREDIT' ? (
    <Picture
      source={propagaLogoDark}
      label={t.orderDetail.lender}
      contentFit="contain"
      contentPosition="right"
      style={{ width: getPixelsWidth(81), height: getPixelsHeight(16) }}
    />
  ) : (
    <Value>{translatePaymentMethod.CASH}</Value>
  );
}

/** When, how and where. The address is the shop's present one: an order keeps none. */
export function GeneralBox({ order, address }: { order: Order; address?: Address }) {
  const { t } = useTranslation();
  const mask = order.coupon?.couponMask;
  return (
    <View style={priceBox.box}>
      {order.deliveryDate && (
        <Row label={t.orderDetail.deliveryDate}>
          <Value>{toShortDate(order.deliveryDate)}</Value>
        </Row>
      )}
      <Row label={t.transactionDetail.paymentMethod}>
        <PaymentMethodType paymentMethod={order.paymentMethod} />
      </Row>
      {!!mask && (
        <Row label={t.orderDetail.couponApplied}>
          <Value>{mask.toUpperCase()}</Value>
        </Row>
      )}
      <TypographyLegacy.Caption>{t.orderDetail.sendAddress}</TypographyLegacy.Caption>
      <Value>{addressToLines(address ?? {}).join(' ')}</Value>
    </View>
  );
}
