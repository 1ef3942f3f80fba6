/*
 * Shows deposits grouped by day, each with its amount and reference, or a message when there are
 * none. The first render draws a short part and a deferred second one draws the rest, so a long
 * list does not hold up the tab.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import EmptyResult from '@/components/loading/EmptyResult';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { AccreditationDay } from '@/domain/services/deposits';
import { parseDisplayAmount, parseDisplayDate } from '@/domain/services/display';
import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../shared/DetailRow';

/** More days than a screen can show. */
const FIRST_DAYS = 10;

/**
 * A missing list and an empty one look the same here, so the parent has to deal with loading and
 * failure before it.
 */
export function DepositsList({ deposits }: { deposits?: AccreditationDay[] }) {
  const texts = useTranslation().t.serviceAndChargesCommon;
  // The rest is drawn as the phone finds time: a swipe to a year of deposits would show an empty page first.
  const limit = useDeferredValue(Infinity, FIRST_DAYS);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!deposits?.length) {
    return (
      <EmptyResult
        title={texts.emptyListTitle}
        description={texts.emptyListDescription}
        containerStyle={styles.empty}
      />
    );
  }
  // The limit cuts the days and also the deposits within each day. With 12 days and 15 deposits on
  // the first, the first pass draws 10 days and 10 deposits of that first day; after that, slicing
  // to Infinity keeps everything. Dates serve as keys, so each day may occur only once, and a day
  // with an empty date gets no heading.
  return (
    <View style={styles.page}>
      {deposits.slice(0, limit).map(({ date, list }) => (
        <View key={date}>
          {!!date && (
            <TypographyLegacy.Headline role="heading">{parseDisplayDate(new Date(date))}</TypographyLegacy.Headline>
          )}
          {/* Two banks may give the same reference. */}
          {list.slice(0, limit).map(({ amount, reference }, index) => (
            <View key={index} style={styles.deposit}>
              <DetailRow label={texts.foundAmount} value={parseDisplayAmount(amount, true)} />
              <DetailRow label={texts.reference} value={reference} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: undefined, flexGrow: 1, padding: gridUnits(2) },
  page: { gap: gridUnits(3), padding: gridUnits(2) },
  deposit: {
    gap: gridUnits(0.5),
    paddingVertical: gridUnits(1.5),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[400],
  },
});
