import { SectionList, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea } from '@/ports/accessors';
import { CategorySectionListHeader } from './category/CategorySectionListHeader';
import { keyOfRow, NUMS_COLUMNS, ProductsGridRow, smallBatches } from './grid/ProductRows';
import { splitArrayInArraysOfLength } from './grid/splitArrayInArraysOfLength';
import { useNewReleasesViewModel } from './useNewReleasesViewModel';
import { useCardList } from './useCardList';

const SCREEN = MarketplaceFlowScreen.NEW_RELEASES;

export function NewReleases() {
  const { bottom } = useSafeArea();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { showLoader, error, retry, orderedProducts, listBannerURL } = useNewReleasesViewModel();
  const { card, favoriteNotice, basketBar } = useCardList(SCREEN);

  if (showLoader) {
    return (
      <SafeAreaScreen>
        {error ? <ReadFailure error={error} screen={SCREEN} onRetry={retry} /> : <Loader />}
      </SafeAreaScreen>
    );
  }
  return (
    <SafeAreaScreen>
      <ViewAvoidingKeyboard>
        {favoriteNotice}
        <SectionList
          {...smallBatches}
          sections={orderedProducts.map(({ category, products }) => ({
            key: category.externalId,
            category,
            data: splitArrayInArraysOfLength(NUMS_COLUMNS, products),
          }))}
          keyExtractor={keyOfRow}
          stickySectionHeadersEnabled={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          ListHeaderComponent={
            <View style={styles.banner}>
              <Picture source={listBannerURL || null} testID="new-release-banner-header-image" style={styles.picture} />
            </View>
          }
          renderSectionHeader={({ section: { category } }) => (
            <CategorySectionListHeader
              category={category.name}
              onChevronPressed={() => currentFlow.pushToCategorySearch({ category })}
            />
          )}
          renderItem={({ item }) => <ProductsGridRow item={item} {...card} />}
        />
        {basketBar}
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: gridUnits(3), paddingHorizontal: gridUnits(2) },
  picture: { width: '100%', aspectRatio: 328 / 96, borderRadius: gridUnits(1.5) },
});
