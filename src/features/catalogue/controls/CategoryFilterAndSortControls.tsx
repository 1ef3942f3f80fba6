/*
 * Shows a bar with a filter button above a list and, while open, a panel of categories over which
 * a choice can be made. A choice in the panel is a draft that stays here until it is saved; then
 * it goes to the parent through `setSavedFilterOption` and the panel closes. The draft is kept
 * together with the saved value it began from, so a change made by the parent replaces it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useBackCloses } from '@/components/screens/useBackButtonHandler';
import { COLORS } from '@/components/tokens/colors';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import type { CategoryFilterOptions, CategoryName } from '@/domain/marketplace/Category';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { ControlsBar } from './ControlsBar';
import { FilterPanelWithRadioButtons } from './FilterPanelWithRadioButtons';

/**
 * Built once, so the categories hook is handed the same object at every render.
 */
const filters = { ONLY_OFFERS: { onlyOffers: true }, ONLY_CUSTOM_SECTION: { customSection: true } };

export interface CategoryFilter {
  /**
   * Picks the entry of `filters` to ask for, so its values must be keys of that table.
   */
  categoryFilterOption: CategoryFilterOptions;
  /** The category whose products are shown. */
  savedFilterOption: CategoryName | undefined;
  /**
   * Called with undefined when the filter is cleared.
   */
  setSavedFilterOption: (name: CategoryName | undefined) => void;
}

/** The bar above a list that can be narrowed to one category. It holds only the choice that is being made. */
export function CategoryFilterAndSortControls({
  children,
  categoryFilterOption,
  savedFilterOption,
  setSavedFilterOption,
}: CategoryFilter & { children: ReactNode }) {
  const { t } = useTranslation();
  const { categories, isLoading, error } = useMarketplaceCategories(filters[categoryFilterOption]);
  useReportFailure(error);
  const [isOpen, setIsOpen] = useState(false);
  // The draft survives closing: a choice that was not saved is still selected, and still named on
  // the button, when the panel is opened again.
  const close = () => setIsOpen(false);
  useBackCloses(isOpen, close);
  const [choice, setChoice, newestChoice] = useFreshState({ saved: savedFilterOption, selected: savedFilterOption });
  // If A is saved and B selected, and the parent moves to C, both halves become C. Setting both
  // also makes this test false in the next pass, without which the render would repeat.
  if (choice.saved !== savedFilterOption) setChoice({ saved: savedFilterOption, selected: savedFilterOption });
  const selectedFilterOption = choice.selected;

  function save(name: CategoryName | undefined) {
    // Both halves move together with the parent's value, so the comparison above finds no
    // difference afterwards and leaves the draft alone. Clearing takes the same path with
    // undefined.
    setChoice({ saved: name, selected: name });
    setSavedFilterOption(name);
    setIsOpen(false);
  }

  return (
    <>
      <ControlsBar>
        <Button.Tertiary
          small
          icon="adjustments-horizontal"
          title={t.filterComponent.filterLabelText(
            (selectedFilterOption && t.marketplaceCategories[selectedFilterOption]) ?? '',
          )}
          aria-expanded={isOpen}
          isLoading={isLoading}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.button}
        />
        {isOpen && (
          <TablerIcon
            name="x"
            size={20}
            color={COLORS.PRIMARY[500]}
            aria-label={t.common.close}
            onPress={close}
            style={styles.close}
          />
        )}
      </ControlsBar>
      <View style={styles.body}>
        {isOpen && (
          <FilterPanelWithRadioButtons
            filterOptions={categories}
            selectedFilterOption={selectedFilterOption}
            onSelectFilterOption={(selected) => setChoice({ ...choice, selected })}
            onSaveFilterOption={() => save(newestChoice().selected)}
            onClearFilterOption={() => save(undefined)}
          />
        )}
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1 },
  close: { marginHorizontal: 20 },
  body: { flex: 1, overflow: 'hidden' },
});
