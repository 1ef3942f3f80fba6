import type { Ref } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import type { Product } from '@/domain/marketplace/Product';
import { useSafeArea } from '@/ports/accessors';
import { PRODUCT_CARD_HEIGHT, ProductCard, type CardSettings } from '../card/ProductCard';
import { splitArrayInArraysOfLength } from './splitArrayInArraysOfLength';

export const NUMS_COLUMNS = 2;

/** One or two products. */
export const ProductsGridRow = ({ item, ...card }: CardSettings & { item: Product[] }) => (
  <View style={styles.row}>
    {item.map((product, column) => (
      <View key={`${column} ${product.productId}`} style={styles.half}>
        <ProductCard product={product} {...card} />
      </View>
    ))}
  </View>
);

/** A card holds a press that waits, so it never goes on to show another product. A product may stand in two rows. */
export const keyOfRow = ([first]: Product[], index: number) => `${index} ${first?.productId}`;

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: PRODUCT_CARD_HEIGHT,
  offset: PRODUCT_CARD_HEIGHT * index,
});

/** Little is drawn at a time, so that an old phone goes on answering to touches. */
export const smallBatches = { windowSize: 5, initialNumToRender: 3, maxToRenderPerBatch: 2 };

interface ProductRowsProps extends Omit<FlatListProps<Product[]>, 'data' | 'renderItem'> {
  ref?: Ref<FlatList<Product[]>>;
  products: Product[];
  card: CardSettings;
}

/** Any number of product cards, two to a row. */
export function ProductRows({ products, card, contentContainerStyle, ...others }: ProductRowsProps) {
  const { bottom } = useSafeArea();
  return (
    <FlatList
      data={splitArrayInArraysOfLength(NUMS_COLUMNS, products)}
      renderItem={({ item }) => <ProductsGridRow item={item} {...card} />}
      keyExtractor={keyOfRow}
      getItemLayout={getItemLayout}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      {...smallBatches}
      {...others}
      style={styles.list}
      contentContainerStyle={[{ flexGrow: 1, paddingBottom: bottom }, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.SURFACE[100] },
  row: { flexDirection: 'row', height: PRODUCT_CARD_HEIGHT, borderBottomWidth: 1, borderColor: COLORS.SURFACE[400] },
  half: { width: `${100 / NUMS_COLUMNS}%` },
});
