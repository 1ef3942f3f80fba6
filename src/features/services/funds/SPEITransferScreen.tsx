/*
 * Tells the person where to send a bank transfer: a card with their own account number and the
 * steps to follow. The number comes from the user read, is formatted here and then goes to the
 * card, which both shows and copies it. A failed read replaces card and steps together, as the
 * steps are of no use without a number.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { parseCableAccount } from '@/domain/services/display';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicePaymentUser } from '../operations';
import { useBalanceProps } from '../shared/BalanceCard';
import { AccountCableCard } from './AccountCableCard';
import { ServiceAndChargesAddFoundLayout } from './AddFoundLayout';
import { Steps } from './Steps';

/**
 * Fixed here and not part of the user read, so the card can show it while the number is loading.
 */
const BANK_NAME = 'STP';

export function ServiceAndChargesSPEITransferScreen() {
  const { one, two, three } = useTranslation().t.serviceAndChargesSPEITransferScreen.step;
  const balance = useBalanceProps({ enabled: false });
  // An error counts only while no user is at hand, so a failed later read leaves a known number on
  // screen.
  const { user, isLoading, error, refetch } = useServicePaymentUser();
  return (
    <ServiceAndChargesAddFoundLayout balanceProps={balance}>
      <ScrollView contentContainerStyle={styles.page}>
        {error && !user ? (
          <ReadFailure sharesScreen error={error} screen={Route.SERVICE_AND_CHARGES_SPEI_TRANSFER} onRetry={refetch} />
        ) : (
          <>
            <AccountCableCard
              accountNumber={parseCableAccount(user?.clabeAccount ?? '')}
              bankName={BANK_NAME}
              isLoading={isLoading}
            />
            <Steps steps={[one, two, three]} />
          </>
        )}
      </ScrollView>
    </ServiceAndChargesAddFoundLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: gridUnits(3), padding: gridUnits(2), paddingTop: gridUnits(3) },
});
