import { useState, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { toColumns } from './gridColumns';
import { Stack } from './Stack';

interface GridProps<Item> {
  items: Item[];
  renderItem: (item: Item) => ReactElement | null;
  /** By the item and its position in its column. */
  keyExtractor?: (item: Item, position: number) => string | number;
  columns?: number;
  /** Whether the columns share the width equally. */
  isFlexColumn?: boolean;
  columnSpacing?: number;
  rowSpacing?: number;
  styleElementContainer?: StyleProp<ViewStyle>;
  styleMainContainer?: StyleProp<ViewStyle>;
}

export function Grid<Item>({
  items,
  renderItem,
  keyExtractor = (_, position) => position,
  columns = 2,
  isFlexColumn = true,
  columnSpacing = 16,
  rowSpacing = 17,
  styleElementContainer,
  styleMainContainer,
}: GridProps<Item>) {
  // While a list is read anew it is empty for a moment: the last one stays on screen.
  const [shown, setShown] = useState(items);
  if (items.length > 0 && items !== shown) setShown(items);

  return (
    <Stack horizontal space={columnSpacing} style={[styles.grid, styleMainContainer]}>
      {shown.length > 0 &&
        toColumns(shown, columns, rowSpacing).map((column, number) => (
          <View key={`column-${number}`} style={isFlexColumn && styles.column}>
            {column.map(({ item, gap }, position) => (
              <View key={keyExtractor(item, position)} style={[styles.cell, styleElementContainer]}>
                {renderItem(item)}
                {gap !== 0 && <View style={{ height: gap }} />}
              </View>
            ))}
          </View>
        ))}
    </Stack>
  );
}

const styles = StyleSheet.create({
  grid: { justifyContent: 'center', paddingVertical: gridUnits(1) },
  column: { flex: 1 },
  cell: { alignItems: 'center' },
});
