import { StyleSheet, View } from 'react-native';
import { chargeScreenWallet } from '@/assets/services/pictures';
import { Button } from '@/components/buttons/Button';
import { FinancesResponseLayout } from '@/components/financing/FinancesResponseLayout';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { getPixelsHeight } from '@/components/tokens/pixels';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { DetailRow } from '../shared/DetailRow';
import { LargeAmount } from '../shared/LargeAmount';
import { useDarkStatusBar } from '../shared/useDarkStatusBar';
import { isPrepaid } from './rules';
import { usePayOnce } from './usePayOnce';

export function ServiceAndChargesChargeScreen() {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesChargeScreen;
  const sale = useParams(Route.SERVICE_AND_CHARGES_CHARGE);
  const { totalToPay = 0, gains, reference, concept } = sale;
  const { pay, stage } = usePayOnce(sale);
  useScreenView(PsRtaAnalyticsScreen.CONFIRM_TXN);
  useDarkStatusBar({ restores: true });

  return (
    <FinancesResponseLayout scrollContent style={styles.card}>
      <Picture source={chargeScreenWallet} style={styles.wallet} />
      <View>
        <TypographyLegacy.H2 role="heading" color={FontColor.PRIMARY800} alignment={FontAlignment.CENTER}>
          {texts.title}
        </TypographyLegacy.H2>
        <TypographyLegacy.Caption color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
          {texts.description}
        </TypographyLegacy.Caption>
      </View>
      <View style={styles.total}>
        <LargeAmount amount={totalToPay} size={FontSize.XXXL} />
        <TypographyLegacy.CaptionSemiBold color={FontColor.SUCCESS}>
          {texts.gains(formatPrice(gains))}
        </TypographyLegacy.CaptionSemiBold>
      </View>
      <View style={styles.rows}>
        {!!reference && (
          <DetailRow
            label={isPrepaid(sale) ? t.serviceAndChargesPaymentDetail.phoneNumber : texts.reference}
            value={reference}
          />
        )}
        {!!concept && <DetailRow label={texts.concept} value={concept} />}
      </View>
      <Button.Primary
        title={t.common.continue}
        isLoading={stage === 'paying'}
        disabled={stage === 'over'}
        onPress={pay}
      />
    </FinancesResponseLayout>
  );
}

const WALLET = getPixelsHeight(140);

const styles = StyleSheet.create({
  card: { gap: getPixelsHeight(20), padding: gridUnits(2), paddingTop: 0 },
  wallet: { alignSelf: 'center', width: WALLET, height: WALLET, marginTop: -WALLET / 2 },
  total: {
    alignItems: 'center',
    padding: getPixelsHeight(16),
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.SURFACE[200],
  },
  rows: { flexGrow: 1, gap: gridUnits(1) },
});
