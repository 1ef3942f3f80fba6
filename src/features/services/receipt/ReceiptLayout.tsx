import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Pesos } from '@/domain/money';
import { ServicePaymentMethod, type ServiceReceipt } from '@/domain/services/sale';
import { useTranslation } from '@/texts/TranslationProvider';
import { totalOf } from '../payment/rules';
import { Ticket } from '../shared/Ticket';

interface ReceiptLayoutProps extends Omit<
  ServiceReceipt,
  'comissionAmount' | 'isTelecomPrepaid' | 'idTransaction' | 'date'
> {
  date: Date;
  /** Here the commission that the customer paid, in pesos. */
  profit?: Pesos;
  isPhone?: boolean;
  /** Without it the button is disabled. */
  onShareButtonPress?: () => void;
}

/** A failed payment keeps its amounts. */
export function ServiceAndChargesReceiptLayout({
  success = true,
  amountToPay,
  profit,
  billerName,
  bilerImage,
  reference,
  authorizationId,
  message,
  onShareButtonPress,
  ...asGiven
}: ReceiptLayoutProps) {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesChargeResult;
  const total = amountToPay == null ? undefined : totalOf(amountToPay, profit);
  return (
    <SafeAreaScreen backgroundColor={COLORS.PRIMARY[600]} withoutBottomOffset={false}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <Ticket
          {...asGiven}
          name={billerName || t.serviceAndChargesCommon.unknown}
          image={bilerImage}
          total={total}
          success={success}
          failure={message ?? texts.errorLegend}
          reference={reference === 'UNKNOWN' ? undefined : reference}
          amount={amountToPay}
          commission={profit || undefined}
          paid={total}
          authorization={authorizationId === '-1' ? undefined : (authorizationId ?? '')}
          paymentMethod={ServicePaymentMethod.Cash}
        />
      </ScrollView>
      <Button.Primary
        title={texts.shareButton}
        disabled={!onShareButtonPress}
        onPress={onShareButtonPress}
        style={styles.share}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: gridUnits(2) },
  share: { margin: gridUnits(2), marginTop: gridUnits(1) },
});
