/*
 * Offers the sort orders in a bottom sheet and confirms the chosen one with a short notice. A
 * press hands the method to the parent at once and leaves the sheet up for a second, in which a
 * loader replaces the options if the products are loading. Then the sheet closes and the notice
 * appears. It goes half a second after it was raised or after loading ended, whichever is later,
 * so a slow load holds it longer.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ProductSortingMethod } from '@/domain/marketplace/Product';
import { useBottomSheetComponent, useClock, useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { SortingAppliedModal } from './SortingAppliedModal';
import { sortOptions } from './sortOptions';

/**
 * Used for the height of an option and for that of the sheet, which must agree for the options to
 * fit.
 */
const LIST_OPTION_HEIGHT = 52;
/** Milliseconds, as the next one. */
const SHEET_STAYS = 1000;
/**
 * Counted from the moment when the notice is up and nothing is loading.
 */
const NOTICE_STAYS = 500;

export interface Sorting {
  sortParam: ProductSortingMethod;
  /**
   * Called at the press, before the sheet closes.
   */
  setSortParam: (method: ProductSortingMethod) => void;
  /** Of the screen's products. */
  isLoading: boolean;
}

export function ProductSortingBottomSheet({
  visible,
  onClose,
  sortParam,
  setSortParam,
  isLoading,
}: Sorting & { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  const { clock } = useClock();
  const { bottom } = useSafeArea();
  // True while the options are scrolled away from their top, and from full screen until a scroll
  // event reports the top again. The sheet's own gesture is then disabled.
  const [isGestureOff, setIsGestureOff] = useState(false);
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  const options = sortOptions(t);

  // The order is set before the wait, so the parent can start loading while the sheet is still up.
  // Choosing the order that is already set runs the same steps, notice included.
  async function choose(method: ProductSortingMethod) {
    setSortParam(method);
    await clock.sleep(SHEET_STAYS);
    onClose();
    setIsNoticeShown(true);
  }
  // If the notice is raised at 1000 ms and loading ends at 1800, it is hidden at 2300. If loading
  // had ended before 1000, it is hidden at 1500.
  useEffect(() => {
    if (isNoticeShown && !isLoading) void clock.sleep(NOTICE_STAYS).then(() => setIsNoticeShown(false));
  }, [clock, isNoticeShown, isLoading]);

  const list = (
    <ScrollView
      role="radiogroup"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setIsGestureOff(nativeEvent.contentOffset.y > 0)}
    >
      {options.map(({ title, sortMethod }) => {
        const isChosen = sortMethod === sortParam;
        return (
          <HybridPressable
            key={sortMethod}
            role="radio"
            aria-checked={isChosen}
            onPress={() => void choose(sortMethod)}
            style={styles.option}
          >
            <TypographyLegacy weight={isChosen ? FontWeight.SEMI_BOLD : FontWeight.REGULAR}>{title}</TypographyLegacy>
            {isChosen && <TablerIcon name="check" size={gridUnits(2)} color={COLORS.PRIMARY[500]} />}
          </HybridPressable>
        );
      })}
    </ScrollView>
  );

  // Five options and a bottom inset of 34 give a height of (5 + 1) * 52 + 34 = 346, one row more
  // than the options take. The notice stands beside the sheet and not in its content, because it
  // appears after the sheet has closed.
  return (
    <>
      <BottomSheet
        isVisible={visible}
        height={(options.length + 1) * LIST_OPTION_HEIGHT + bottom}
        label={t.sortController.title}
        showLabel
        onClose={onClose}
        onFullScreen={() => setIsGestureOff(true)}
        disabledGesture={isGestureOff}
        content={isLoading ? <SortingLoader /> : list}
      />
      <SortingAppliedModal isVisible={isNoticeShown} />
    </>
  );
}

function SortingLoader() {
  const { t } = useTranslation();
  return (
    <View role="status" style={styles.loader}>
      <ActivityIndicator aria-hidden size="small" color={COLORS.PRIMARY[200]} />
      <TypographyLegacy color={FontColor.MEDIUM}>{t.sortController.bottomSheet.loadingOrders}</TypographyLegacy>
    </View>
  );
}

const styles = StyleSheet.create({
  option: {
    height: LIST_OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: gridUnits(2),
  },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
});
