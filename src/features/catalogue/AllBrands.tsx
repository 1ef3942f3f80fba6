/*
 * Lists the brands under the headings of their categories, four to a line, and reads further
 * groups as the end of the list comes near. Two reads work together: the grouped brands fill the
 * sections, and the categories turn a heading's title into the category that its search screen
 * needs.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { BrandCard } from '@/components/marketplace/BrandCard';
import { CARD_SIZE } from '@/components/marketplace/CardDump';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { CategoryName } from '@/domain/marketplace/Category';
import type { Brand } from '@/domain/marketplace/Product';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea } from '@/ports/accessors';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useCategoryGroupedBrands, useCategoryGroupedBrandsTotal } from '@/state/productLists';
import { CategorySectionListHeader } from './category/CategorySectionListHeader';
import { splitArrayInArraysOfLength } from './grid/splitArrayInArraysOfLength';

/**
 * The column numbers double as indexes into a row, and their count sets the length of the rows.
 * Another number here changes both together.
 */
const COLUMNS = [0, 1, 2, 3];

export function AllBrands() {
  const { bottom } = useSafeArea();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { categoryGroupedBrands, fetchNextPage, isLoading, error, refetch } = useCategoryGroupedBrands(
    useCategoryGroupedBrandsTotal(),
  );
  const { categories, isLoading: areCategoriesLoading } = useMarketplaceCategories();

  // The sections know their category only by title, so it is looked up by exact name. A title
  // without a match leads nowhere.
  function openCategory(title: string) {
    const category = categories.find(({ name }) => name === title);
    if (category) currentFlow.pushToCategorySearch({ category });
  }

  // An error takes the screen only while no group has been read. Once there are groups they stay
  // in view, even if a later page fails. The list also waits for the categories, because a heading
  // touched without them would find nothing to open.
  return (
    <SafeAreaScreen>
      {error && categoryGroupedBrands.length === 0 ? (
        <ReadFailure silent error={error} onRetry={refetch} />
      ) : isLoading || areCategoriesLoading ? (
        <Loader testID="loading" />
      ) : (
        <SectionList
          sections={categoryGroupedBrands}
          stickySectionHeadersEnabled={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReached={() => void fetchNextPage({ cancelRefetch: false })}
          renderSectionHeader={({ section: { title } }) => (
            <CategorySectionListHeader category={title as CategoryName} onChevronPressed={() => openCategory(title)} />
          )}
          renderItem={({ item }) => <BrandTiles brands={item.list} />}
        />
      )}
    </SafeAreaScreen>
  );
}

/**
 * A short last row is filled up with empty views as wide as a card. Six brands make a row of four
 * and a row of two cards with two gaps. Without the gaps, space-between would push those two cards
 * to opposite edges.
 */
const BrandTiles = ({ brands }: { brands: Brand[] }) => (
  <View style={styles.tiles}>
    {splitArrayInArraysOfLength(COLUMNS.length, brands).map((row, number) => (
      <View key={number} style={styles.row}>
        {COLUMNS.map((column) =>
          row[column] ? <BrandCard key={column} brand={row[column]} /> : <View key={column} style={styles.gap} />,
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { gap: gridUnits(1), padding: gridUnits(2) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  gap: { width: CARD_SIZE },
});
