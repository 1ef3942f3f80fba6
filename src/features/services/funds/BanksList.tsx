/*
 * Lists the banks that take a counter deposit and leads on to the form for registering one. The
 * banks come from a single read, and the loading bars, the failure and the list each have their
 * own condition on its result. Which bank is unfolded is held here, not in the rows, so at most
 * one is open at a time. The balance card above has its own data and does not wait for the banks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useGetBanks } from '../operations';
import { useBalanceProps } from '../shared/BalanceCard';
import { equalBars, Placeholders } from '../shared/Placeholders';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ServiceAndChargesAddFoundLayout } from './AddFoundLayout';
import { BankItemCollapsible } from './BankItemCollapsible';

export function ServiceAndChargesBanksList() {
  const texts = useTranslation().t.serviceAndChargesBanksList;
  const flow = useServicesFlow();
  const balance = useBalanceProps({ enabled: false });
  // A failed read takes the list's place only if no banks are at hand; otherwise the earlier ones
  // stay in view.
  const { banks, isLoading, error, refetch } = useGetBanks();
  // Position of the open bank in the list, undefined when all are closed. With bank 2 open, a
  // press on it gives undefined and closes it, while a press on bank 0 gives 0 and moves the
  // opening there. The position 0 is a valid value, so test against undefined and not for truth.
  const [open, setOpen] = useState<number>();
  useScreenView(PsRtaAnalyticsScreen.ADD_MONEY_BANK);

  // The bottom offset is left out because the button layout inside sees to the bottom edge. Its
  // button waits for the read to end but not for its success, so a deposit can be registered even
  // if the banks failed to load.
  return (
    <ServiceAndChargesAddFoundLayout balanceProps={balance} withoutBottomOffset>
      <BottomButtonLayout
        buttonProps={{ title: texts.button, disabled: isLoading, onPress: flow.pushToServiceAndChargesBankDeposit }}
      >
        {isLoading && <Placeholders bars={[[24, '70%'], [16, '50%'], ...equalBars(3, 56)]} />}
        {error && !banks && (
          <ReadFailure
            sharesScreen
            error={error}
            screen={Route.SERVICE_AND_CHARGES_BANKS_LIST}
            onRetry={refetch}
            style={styles.failure}
          />
        )}
        {banks && (
          <View style={styles.page}>
            <TypographyLegacy.H4 role="heading">{texts.title}</TypographyLegacy.H4>
            <TypographyLegacy.Caption color={FontColor.SURFACE700} style={styles.description}>
              {texts.description}
            </TypographyLegacy.Caption>
            {banks.map((bank, index) => (
              <BankItemCollapsible
                key={bank.bankId}
                bank={bank}
                isOpen={index === open}
                onPress={() => setOpen(index === open ? undefined : index)}
              />
            ))}
          </View>
        )}
      </BottomButtonLayout>
    </ServiceAndChargesAddFoundLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: gridUnits(2) },
  failure: { marginTop: gridUnits(3) },
  description: { marginVertical: gridUnits(1) },
});
