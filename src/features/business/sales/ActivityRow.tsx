import { StyleSheet, View } from 'react-native';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import type { TransactionListItem } from '@/domain/sales/transactions';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { CategoryIcon } from './CategoryIcon';
import { standingOf, totalOf } from './saleFacts';

const marks = {
  cancelled: { name: 'circle-x', color: COLORS.DANGER[500] },
  pending: { name: 'clock', color: COLORS.WARNING[400] },
  applied: { name: 'circle-check', color: COLORS.SUCCESS[500] },
} as const;

export function ActivityRow({ transaction, onPress }: { transaction: TransactionListItem; onPress: () => void }) {
  const { t } = useTranslation();
  const { parsedDate, title, commissions, category } = transaction;
  const standing = standingOf(transaction);
  return (
    <View>
      {parsedDate ? (
        <TypographyLegacy.CaptionSemiBold role="heading" color={FontColor.SURFACE700} style={styles.date}>
          {parsedDate}
        </TypographyLegacy.CaptionSemiBold>
      ) : null}
      <HybridPressable onPress={onPress} style={styles.row}>
        <CategoryIcon category={isServiceTransaction(transaction) ? category : undefined} />
        <View style={styles.lines}>
          <View style={styles.line}>
            <TypographyLegacy.Caption numberOfLines={1} style={styles.wide}>
              {title}
            </TypographyLegacy.Caption>
            <TypographyLegacy.CaptionSemiBold style={styles.amount}>
              {totalOf(transaction)}
            </TypographyLegacy.CaptionSemiBold>
          </View>
          <View style={styles.line}>
            <TablerIcon {...marks[standing]} size={gridUnits(2)} />
            <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM} style={styles.wide}>
              {t.myBusiness[standing]}
            </TypographyLegacy.CaptionSmall>
            <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM}>
              {t.payBiller.comission}
            </TypographyLegacy.CaptionSmall>
            <TypographyLegacy.CaptionSmall color={FontColor.SUCCESS} style={styles.amount}>
              {formatPrice(commissions)}
            </TypographyLegacy.CaptionSmall>
          </View>
        </View>
      </HybridPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  date: { marginTop: gridUnits(2), marginHorizontal: gridUnits(2) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: gridUnits(1.5),
    paddingRight: gridUnits(2),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  lines: { flex: 1, gap: gridUnits(0.5), marginLeft: gridUnits(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(0.5) },
  wide: { flex: 1 },
  amount: { flexShrink: 0 },
});
