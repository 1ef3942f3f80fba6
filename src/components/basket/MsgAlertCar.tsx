import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxSeamImage, cubeSendImage, truckDeliveryImage } from '@/assets/basket/pictures';
import type { AlertType, Basket, BasketPrices } from '@/domain/marketplace/Basket';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { useFetchConfigurationVariables } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

const Message = ({ image, color, children }: { image: ImageProps['source']; color: number; children: ReactNode }) => (
  <View style={styles.row}>
    <Picture source={image} style={styles.image} />
    <TypographyLegacy.CaptionSmall color={color} style={styles.text}>
      {children}
    </TypographyLegacy.CaptionSmall>
  </View>
);

const Strong = ({ color, children }: { color: number; children: string }) => (
  <TypographyLegacy.CaptionSmall color={color} weight={FontWeight.SEMI_BOLD}>
    {children}
  </TypographyLegacy.CaptionSmall>
);

/** No line ends between "$" and its number. */
const amountOf = (cents: Cents, decimals = 2) =>
  formatPriceMarketplace(cents || 0, { decimals }).replace(' ', '\u00a0');

function MinimumOrderPriceNotReached({ basketPrices }: { basketPrices: BasketPrices }) {
  const { minimumPurchase: texts } = useTranslation().t;
  const minimum = useFetchConfigurationVariables().configurationVariables?.orderMinimumPurchaseQuantity ?? 0;
  return (
    <Message image={boxSeamImage} color={FontColor.DANGER}>
      {texts.minimumPurchaseNotReached1}
      <Strong color={FontColor.DANGER}>{amountOf(minimum, 0)}</Strong>
      {texts.minimumPurchaseNotReached2}
      <Strong color={FontColor.DANGER}>{amountOf(minimum - basketPrices.priceAfterTaxes)}</Strong>
    </Message>
  );
}

/** `minimumPurchase` is what free delivery still lacks. */
function MinimumOrderPriceReached({ minimumPurchase }: { minimumPurchase: Cents }) {
  const { t } = useTranslation();
  return (
    <Message image={truckDeliveryImage} color={FontColor.DARK}>
      {t.minimumPurchase.minimumReached1}
      <Strong color={FontColor.DARK}>{amountOf(minimumPurchase)}</Strong>
    </Message>
  );
}

function FreeDeliveryReached() {
  const { t } = useTranslation();
  return (
    <Message image={cubeSendImage} color={FontColor.SUCCESS}>
      {t.minimumPurchase.freeShipping1}
      <Strong color={FontColor.SUCCESS}>{t.minimumPurchase.freeShipping2}</Strong>
    </Message>
  );
}

export const MsgAlertCar = { MinimumOrderPriceNotReached, MinimumOrderPriceReached, FreeDeliveryReached };

interface MsgAlertCarProps {
  basket?: Basket;
  basketPriceAlert?: AlertType;
  basketPrices: BasketPrices;
}

/** How the total stands against the order minimum and free delivery. */
export function MsgAlertCarConditionalRendering({ basket, basketPriceAlert, basketPrices }: MsgAlertCarProps) {
  const freeFrom = useFetchConfigurationVariables().configurationVariables?.freeDeliveryMinimumPurchaseQuantity ?? 0;
  const missing = freeFrom - basketPrices.priceAfterTaxes;
  if (basket && basketPriceAlert === 'MINIMUM_ORDER_PRICE_NOT_REACHED') {
    return <MsgAlertCar.MinimumOrderPriceNotReached basketPrices={basketPrices} />;
  }
  if (basketPriceAlert === 'MINIMUM_PRICE_FOR_FREE_DELIVERY_NOT_REACHED' && missing > 0) {
    return <MsgAlertCar.MinimumOrderPriceReached minimumPurchase={missing} />;
  }
  return <MsgAlertCar.FreeDeliveryReached />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(0.75) },
  image: { width: gridUnits(2), height: gridUnits(2) },
  text: { flexShrink: 1 },
});
