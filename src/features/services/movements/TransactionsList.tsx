import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { cashMachinePNG } from '@/assets/illustrations/illustrations';
import EmptyResult from '@/components/loading/EmptyResult';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { PaymentMovement } from '@/domain/services/movements';
import { useToday } from '@/state/hooks/useToday';
import { useTranslation } from '@/texts/TranslationProvider';
import { dayHeading, type MovementsDay } from './rules';
import { TransactionItem } from './TransactionItem';

export const BetweenLinesText = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <View style={styles.line} />
    <TypographyLegacy.CaptionSmall role="heading" color={FontColor.SURFACE700}>
      {text}
    </TypographyLegacy.CaptionSmall>
    <View style={styles.line} />
  </View>
);

interface TransactionsListProps {
  transactions?: MovementsDay[];
  /** Scrolls away with the list. */
  header?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  onPaymentTransactionPress: (movement: PaymentMovement) => void;
}

export function TransactionsList({
  transactions = [],
  header,
  containerStyle,
  onPaymentTransactionPress,
}: TransactionsListProps) {
  const { t } = useTranslation();
  const today = useToday();
  return (
    <SectionList
      sections={transactions.map(({ date, list }) => ({ date, data: list }))}
      renderSectionHeader={({ section }) => (
        <BetweenLinesText text={dayHeading(section.date, t.serviceAndChargesMovementsScreen, today)} />
      )}
      renderItem={({ item }) => <TransactionItem item={item} onPress={onPaymentTransactionPress} />}
      ListHeaderComponent={header}
      ListEmptyComponent={<EmptyResult {...t.serviceAndChargesCommon.emptyTransactions} imageSource={cashMachinePNG} />}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[styles.list, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: gridUnits(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), marginTop: gridUnits(2) },
  line: { flex: 1, height: 1, backgroundColor: COLORS.SURFACE[400] },
});
