/*
 * A bottom sheet with the variants of one biller, each row showing a label and, where there are
 * amounts, a price. The owner holds the sheet's state and works out its height. A press first
 * hides the sheet, then looks the variant up by id and, after a short pause, hands it on with its
 * biller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPriceWithoutDecimal } from '@/domain/money';
import type { BillerInfo, BillerVariantInfo } from '@/domain/sales/billers';
import { useBottomSheetComponent, useClock } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerDetails, type VariantListOption } from '../rules';

/**
 * Shared with the owner, which counts the sheet's height in these rows; the row style uses it too,
 * so the two agree.
 */
export const ROW_HEIGHT = gridUnits(6);

export interface VariantsSheetState {
  title: string;
  height: number;
  options: VariantListOption[];
  visible: boolean;
}

interface VariantsBottomSheetProps {
  selectedBillerDetails?: BillerInfo;
  bottomSheetState: VariantsSheetState;
  onHide: () => void;
  navigateToNextScreenWith: (biller: BillerInfo, variant: BillerVariantInfo) => void;
}

export function VariantsBottomSheet({
  selectedBillerDetails: biller,
  bottomSheetState: { title, height, options, visible },
  onHide,
  navigateToNextScreenWith,
}: VariantsBottomSheetProps) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  const { clock } = useClock();
  // One option with a value is enough to give each row an amount: with values 100 and none, the
  // second row reads `otherAmount`. If no option has a value, the labels are centred and stand
  // alone.
  const showsAmounts = options.some(({ value }) => value);

  function choose(id: string) {
    onHide();
    // Without a biller, or with an id it doesn't have, the press just closes the sheet.
    const variant = biller && BillerDetails.getVariantById(biller, id);
    // The pause gives the sheet time to close before the screen changes. Biller and variant were
    // taken before it, so the owner's reset in `onHide` doesn't affect them.
    if (variant) void clock.sleep(250).then(() => navigateToNextScreenWith(biller, variant));
  }

  const content = (
    <ScrollView>
      {options.map(({ id, label, value }) => (
        <Touchable key={id} onPress={() => choose(id)} style={styles.row}>
          <TypographyLegacy.Paragraph
            numberOfLines={1}
            alignment={showsAmounts ? FontAlignment.LEFT : FontAlignment.CENTER}
            style={styles.label}
          >
            {label}
          </TypographyLegacy.Paragraph>
          {showsAmounts && (
            <TypographyLegacy.Headline>
              {value ? formatPriceWithoutDecimal(value) : t.chooseBiller.otherAmount}
            </TypographyLegacy.Headline>
          )}
        </Touchable>
      ))}
    </ScrollView>
  );
  return <BottomSheet isVisible={visible} height={height} label={title} showLabel onClose={onHide} content={content} />;
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    paddingHorizontal: gridUnits(2),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  label: { flex: 1 },
});
