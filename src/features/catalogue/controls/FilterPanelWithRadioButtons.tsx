/*
 * Draws categories as a group of radio buttons, with one button to clear the filter and one to
 * apply it. It holds no state: the marked row follows from `selectedFilterOption`, and the parent
 * must hand back the new name for the mark to move. Selecting and applying are separate callbacks,
 * so pressing a row applies nothing by itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { RadioButton } from '@/components/selectors/RadioButton';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Category, CategoryName } from '@/domain/marketplace/Category';
import { useTranslation } from '@/texts/TranslationProvider';

interface FilterPanelProps {
  filterOptions: Category[];
  /**
   * Undefined leaves the rows unmarked.
   */
  selectedFilterOption: CategoryName | undefined;
  onSelectFilterOption: (name: CategoryName) => void;
  /**
   * Takes no name, so the parent must have kept the one last given to `onSelectFilterOption`.
   */
  onSaveFilterOption: () => void;
  /**
   * The button stays enabled when nothing is selected, so the parent must accept a clear that
   * changes nothing.
   */
  onClearFilterOption: () => void;
}

export function FilterPanelWithRadioButtons({
  filterOptions,
  selectedFilterOption,
  onSelectFilterOption,
  onSaveFilterOption,
  onClearFilterOption,
}: FilterPanelProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.panel}>
      <TypographyLegacy.CaptionSemiBold role="heading" style={styles.title}>
        {t.products.productType}
      </TypographyLegacy.CaptionSemiBold>
      <ScrollView role="radiogroup" alwaysBounceVertical={false}>
        {filterOptions.map(({ categoryId, name, productsTotal }) => {
          // Compared by name and not by `categoryId`, because the selection is held as a name.
          const isMarked = name === selectedFilterOption;
          // Spreading false adds nothing, so an unmarked row keeps its usual look. On the counter
          // this is spread after `color`, so a marked row turns from MEDIUM to PRIMARY.
          const marked = isMarked && { weight: FontWeight.SEMI_BOLD, color: FontColor.PRIMARY };
          return (
            <View key={categoryId} style={styles.row}>
              <RadioButton
                checked={isMarked}
                accessibilityLabel={t.marketplaceCategories[name] ?? name}
                onPress={() => onSelectFilterOption(name)}
              />
              <TypographyLegacy {...marked}>{t.marketplaceCategories[name]}</TypographyLegacy>
              <TypographyLegacy color={FontColor.MEDIUM} {...marked}>
                {t.filterComponent.filterLabelCounter(productsTotal)}
              </TypographyLegacy>
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.actions}>
        <Button.Secondary small title={t.filterComponent.clearFilter} onPress={onClearFilterOption} />
        <Button.Primary small title={t.filterComponent.applyFilter} onPress={onSaveFilterOption} />
      </View>
    </View>
  );
}

/**
 * The panel's height is a share of its parent's, so the parent needs a definite height for the
 * options to scroll between the title and the buttons.
 */
const styles = StyleSheet.create({
  panel: {
    height: '95%',
    padding: gridUnits(2),
    borderBottomWidth: 1,
    borderColor: COLORS.SURFACE[400],
    backgroundColor: COLORS.SURFACE[100],
  },
  title: { marginBottom: gridUnits(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), height: gridUnits(5.5) },
  actions: {
    alignSelf: 'center',
    minWidth: '80%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: gridUnits(1),
    marginVertical: 20,
  },
});
