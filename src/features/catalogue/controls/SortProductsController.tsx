/*
 * Puts a heading and an order button above the children and holds whether the sorting sheet is
 * open. The method, its setter and the loading flag pass unchanged from the screen to the sheet,
 * which draws the options and reports the choice.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useOnReturn } from '@/state/hooks/useOnFocus';
import { useTranslation } from '@/texts/TranslationProvider';
import { ControlsBar } from './ControlsBar';
import { ProductSortingBottomSheet, type Sorting } from './ProductSortingBottomSheet';

/** The bar above a list whose order can be chosen. The screen holds the order. */
export function SortProductsController({ children, ...sorting }: Sorting & { children: ReactNode }) {
  const { t } = useTranslation();
  // Also set to false by the sheet itself, through `onClose`, a second after a choice.
  const [visible, setVisible] = useState(false);
  // A link may have led away from the open sheet.
  useOnReturn(() => setVisible(false));
  // The sheet stays mounted while it is hidden, because the notice it renders is shown after it
  // has closed.
  return (
    <>
      <ControlsBar style={styles.bar}>
        <TypographyLegacy.CaptionSemiBold role="heading" numberOfLines={1} style={styles.heading}>
          {t.productsGridModal.filterResult}
        </TypographyLegacy.CaptionSemiBold>
        <Button.Tertiary
          small
          icon="arrows-down-up"
          iconSize={gridUnits(2.5)}
          title={t.productsGridModal.order}
          onPress={() => setVisible(!visible)}
        />
      </ControlsBar>
      {children}
      <ProductSortingBottomSheet {...sorting} visible={visible} onClose={() => setVisible(false)} />
    </>
  );
}

/**
 * The heading may shrink, so a long text is cut to its one line and leaves room for the button.
 */
const styles = StyleSheet.create({ bar: { paddingLeft: gridUnits(2) }, heading: { flexShrink: 1 } });
