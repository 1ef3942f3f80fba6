/*
 * Shows the shop categories as a radio list in a bottom sheet. A press marks the row here and
 * tells the parent; whether the sheet is visible, and how high it is, stays with the parent.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { BusinessCategory } from '@/domain/shop';
import { useBottomSheetComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Exported so that a sheet's height can be worked out from its rows: five categories take 5 × 64 =
 * 320. The row style uses the same constant, so the two cannot drift apart.
 */
export const ROW_HEIGHT = 64;

interface RolesBottomSheetProps {
  bottomSheetState: { title: string; height: number; visible: boolean };
  data: BusinessCategory[];
  onSelectOption: (category: BusinessCategory) => void;
  /**
   * Called when the sheet closes, not on a choice. A parent that wants the sheet gone after a
   * choice does that in `onSelectOption`.
   */
  onHide: () => void;
}

/** The kinds of shop to choose from. */
export function RolesBottomSheet({ bottomSheetState, data, onSelectOption, onHide }: RolesBottomSheetProps) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  // Undefined until the first press, so no row starts out checked. It is also passed as
  // `extraData`: the list skips rendering while its props are equal, and `data` does not change
  // with a choice, so the marks could otherwise stay as they were.
  const [chosen, setChosen] = useState<BusinessCategory>();
  const { title, height, visible } = bottomSheetState;

  return (
    <BottomSheet
      isVisible={visible}
      height={height}
      label={title}
      showLabel
      onClose={onHide}
      content={
        <FlatList
          role="radiogroup"
          data={data}
          extraData={chosen}
          keyExtractor={(category) => category}
          renderItem={({ item: category }) => (
            <Pressable
              role="radio"
              aria-checked={category === chosen}
              testID={`option-${category}`}
              onPress={() => {
                // Pressing the chosen row again keeps it chosen and still calls the parent; there
                // is no way to clear the choice.
                setChosen(category);
                onSelectOption(category);
              }}
              style={[styles.row, category === chosen && styles.chosen]}
            >
              <TypographyLegacy.Paragraph numberOfLines={1} style={styles.text}>
                {t.yourShop.categories[category]}
              </TypographyLegacy.Paragraph>
              <View style={[styles.mark, category === chosen && styles.filled]} />
            </Pressable>
          )}
        />
      }
    />
  );
}

/**
 * The mark is a ring of 20 with its border drawn inwards. A border of 2 leaves an opening of 16,
 * and the chosen border of 6 narrows it to 8, so the mark keeps its size and the text beside it
 * does not shift.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: gridUnits(2),
  },
  chosen: { backgroundColor: COLORS.SURFACE[200] },
  mark: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, borderColor: COLORS.SURFACE[500] },
  filled: { borderWidth: 6, borderColor: COLORS.PRIMARY[500] },
  text: { maxWidth: '90%', flexShrink: 1 },
});
