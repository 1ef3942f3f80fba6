import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SelectBottomSheet } from '@/components/forms/SelectBottomSheet';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { capitalizeFirstLetter } from '@/domain/text';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useGetTransactionHistory } from '../operations';
import { equalBars, Placeholders } from '../shared/Placeholders';
import { ProfitCard } from './ProfitCard';
import { buildSelectMonthOptions, type MonthOption } from './rules';
import { TransactionsList } from './TransactionsList';
import { useOpenMovement } from './useOpenMovement';

const MovementScreenLoader = () => <Placeholders bars={[[36], [104], ...equalBars(6, 48)]} />;

export function ServiceAndChargesMovementsScreen() {
  const texts = useTranslation().t.serviceAndChargesMovementsScreen;
  const openMovement = useOpenMovement();
  const [options] = useState(() => buildSelectMonthOptions(new Date()));
  const [chosen, setChosen] = useState<MonthOption>();
  const [isChoosing, setIsChoosing] = useState(false);
  useScreenView(PsRtaAnalyticsScreen.TRANSACTION_LIST);

  const { monthIndex, year, label } = chosen ?? options[0]!;
  const shown = { month: monthIndex + 1, year };
  const { transactions, error, getTransactionHistory } = useGetTransactionHistory({ from: shown, to: shown });
  const read = useEffectEvent(getTransactionHistory);
  useEffect(() => read(), [chosen]);

  if (!transactions && !error) return <MovementScreenLoader />;

  const filter = (
    <Button.Secondary
      small
      title={capitalizeFirstLetter(label)}
      rightIcon="chevron-down"
      onPress={() => (chosen ? setChosen(undefined) : setIsChoosing(true))}
    />
  );
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {transactions ? (
        <TransactionsList
          header={
            <View style={styles.header}>
              {filter}
              <ProfitCard
                profit={transactions.totalProfit ?? 0}
                title={texts.yourProfitOf + label}
                tootltipText={texts.tooltip}
              />
            </View>
          }
          transactions={
            transactions.months.find(({ month }) => month.month === shown.month && month.year === year)?.days
          }
          onPaymentTransactionPress={openMovement}
        />
      ) : (
        <ScrollView contentContainerStyle={styles.failure}>
          {filter}
          <ReadFailure error={error} screen={Route.SERVICE_AND_CHARGES_MOVEMENTS} onRetry={getTransactionHistory} />
        </ScrollView>
      )}
      <SelectBottomSheet
        label={texts.selectMonth}
        visible={isChoosing}
        items={options}
        labelProp="label"
        onSelect={(option) => option && setChosen(option)}
        onClose={() => setIsChoosing(false)}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ header: { gap: gridUnits(2) }, failure: { flexGrow: 1, padding: gridUnits(2) } });
