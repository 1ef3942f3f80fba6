/*
 * Draws a horizontal row of buttons, one per subcategory, and scrolls the row when the current one
 * changes by other means than a press here. Layout callbacks record the left edge of each chip, a
 * press records its id, and an effect on `current` reads both to decide whether to scroll.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Subcategory } from '@/domain/marketplace/Category';

/** Points left before a chip that is brought into sight. */
const LEAD = 12;

interface SubcategoryChipsProps {
  subcategories: Subcategory[];
  /** Its id in the ERP. */
  current: string | undefined;
  onPress: (subcategory: Subcategory) => void;
}

export function SubcategoryChips({ subcategories, current, onPress }: SubcategoryChipsProps) {
  const bar = useRef<ScrollView>(null);
  // Left edges by id, in a ref because a new measurement need not cause a render.
  const places = useRef(new Map<string | undefined, number>());
  // A chip that was pressed stays under the finger.
  const tapped = useRef<string>(undefined);
  useEffect(() => {
    const x = places.current.get(current);
    // A chip that has not been laid out has no place yet and is passed over. One at x = 200 is
    // scrolled to 188.
    if (x !== undefined && tapped.current !== current) bar.current?.scrollTo({ x: x - LEAD, animated: true });
    // Holds for one change only, so the same chip is brought into sight when it becomes current
    // later without a press.
    tapped.current = undefined;
  }, [current]);

  return (
    <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {subcategories.map((subcategory) => {
        const { externalId, name } = subcategory;
        const isCurrent = externalId === current;
        const Chip = isCurrent ? Button.Primary : Button.Secondary;
        return (
          <View key={externalId} onLayout={({ nativeEvent }) => places.current.set(externalId, nativeEvent.layout.x)}>
            <Chip
              small
              title={name}
              accessibilityState={{ selected: isCurrent }}
              {...{ 'aria-current': isCurrent }}
              onPress={() => {
                // Set before the parent is told, so the effect finds it once `current` has
                // changed.
                tapped.current = externalId;
                onPress(subcategory);
              }}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', gap: gridUnits(1), paddingHorizontal: gridUnits(2) },
});
