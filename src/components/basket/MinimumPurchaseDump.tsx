import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Basket, type BasketPrices } from '@/domain/marketplace/Basket';
import { getBasketPriceAlert } from '@/domain/marketplace/basketPrices';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useFetchConfigurationVariables } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { DumpDropShadowStyle } from '../layout/DumpDropShadowStyle';
import { BasketIcon } from '../marketplace/BasketIcon';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { MsgAlertCarConditionalRendering } from './MsgAlertCar';
import { useDeliverablePrices, type PricedBasket } from './useDeliverablePrices';

interface MinimumPurchaseDumpProps extends PricedBasket {
  /** In place of the prices worked out from the details. */
  basketPrices?: BasketPrices;
  isLoadingBasket?: boolean;
  isRefetchingBasket?: boolean;
  onPress: () => void;
  disableViewCart?: boolean;
  /** Leads to the basket; when false, to the next step. */
  seeCart?: boolean;
  iconIsLoading?: boolean;
  /** Its final price has the delivery in it. */
  couponCheckSummary?: { prices: { finalPrice: Cents } };
  deliveryCost?: Cents;
  styleSeparator?: StyleProp<ViewStyle>;
}

function Spinner({ color = COLORS.PRIMARY[400] }: { color?: string }) {
  const { t } = useTranslation();
  return <ActivityIndicator accessibilityLabel={t.common.loading} color={color} />;
}

interface CorrectIconProps {
  seeCart: boolean;
  iconIsLoading: boolean;
  isLoading: boolean;
  isGrey: boolean;
  units: number;
}

function CorrectIcon({ seeCart, iconIsLoading, isLoading, isGrey, units }: CorrectIconProps) {
  const { t } = useTranslation();
  if (iconIsLoading) return <Spinner color={COLORS.WHITE} />;
  return (
    <>
      {seeCart ? (
        <BasketIcon quantity={units} loader={isLoading} />
      ) : (
        <TablerIcon name="arrow-right" color={isGrey ? COLORS.SURFACE[600] : COLORS.WHITE} />
      )}
      <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD} color={isGrey ? FontColor.GREY : FontColor.WHITE}>
        {seeCart ? t.minimumPurchase.seeCart : t.common.next}
      </TypographyLegacy.CaptionSmall>
    </>
  );
}

/** The total at the foot of a screen, against the order minimum and free delivery. All of it is one button. */
export function MinimumPurchaseDump({
  basketPrices,
  isLoadingBasket = false,
  isRefetchingBasket = false,
  onPress,
  disableViewCart = false,
  seeCart = true,
  iconIsLoading = false,
  couponCheckSummary,
  deliveryCost = 0,
  styleSeparator,
  ...priced
}: MinimumPurchaseDumpProps) {
  const { t } = useTranslation();
  const { inFront } = useLeaving();
  const { configurationVariables } = useFetchConfigurationVariables();
  const deliverable = useDeliverablePrices(priced);
  if (!configurationVariables) return <Spinner />;

  const prices = basketPrices ?? deliverable.prices;
  const alert = getBasketPriceAlert(prices.priceAfterTaxes, configurationVariables);
  const isBlocked = !seeCart && alert === 'MINIMUM_ORDER_PRICE_NOT_REACHED';
  const isRefused = disableViewCart || iconIsLoading || isBlocked;
  const isGrey = !seeCart && isRefused && !iconIsLoading;
  const isAddingUp = !basketPrices && Boolean(priced.basketProductDetails?.some((read) => read.isLoading));
  const isLoading = isLoadingBasket || isRefetchingBasket || isAddingUp;
  const total = formatPriceMarketplace(couponCheckSummary?.prices.finalPrice ?? prices.priceAfterTaxes + deliveryCost);

  return (
    <Pressable role="button" aria-busy={iconIsLoading} disabled={isRefused} onPress={inFront(() => onPress())}>
      <DumpDropShadowStyle separator={[styles.body, styleSeparator]}>
        <View style={styles.words}>
          <View style={styles.total}>
            <TypographyLegacy.Caption>{t.minimumPurchase.totalPurchase}</TypographyLegacy.Caption>
            {isLoading ? <Spinner /> : <TypographyLegacy.Headline>{total}</TypographyLegacy.Headline>}
          </View>
          {isLoading ? (
            <Spinner />
          ) : (
            <MsgAlertCarConditionalRendering basket={priced.basket} basketPriceAlert={alert} basketPrices={prices} />
          )}
        </View>
        <View style={[styles.button, isGrey && styles.grey]}>
          <CorrectIcon
            {...{ seeCart, iconIsLoading, isLoading, isGrey }}
            units={Basket.getTotalQuantity(priced.basket, false)}
          />
        </View>
      </DumpDropShadowStyle>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), paddingVertical: gridUnits(1) },
  words: { flex: 1, alignItems: 'flex-start', gap: gridUnits(0.25) },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: gridUnits(3) },
  button: {
    width: gridUnits(11),
    height: gridUnits(7.5),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.PRIMARY[500],
  },
  grey: { backgroundColor: COLORS.SURFACE[400] },
});
