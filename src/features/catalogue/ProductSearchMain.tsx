import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { IconButton } from '@/components/buttons/IconButton';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { SearchPanel } from '@/components/marketplace/NoResultsInSearch';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useKeyboard } from '@/ports/accessors';
import { forgetSearch } from '@/state/recentSearches';
import { useSearch } from '@/state/search';
import { useTranslation } from '@/texts/TranslationProvider';
import { ProductSearch } from './ProductSearch';

/** Below the search field: what it has found, else the recent searches, else an invitation. */
export function ProductSearchMain() {
  const { t } = useTranslation();
  const { keyboard } = useKeyboard();
  const { queryToFetch, setQueryToFetch, setSearchText, getDataAsyncStorage } = useSearch();
  const [terms, setTerms] = useState<string[]>();
  useEffect(() => {
    void getDataAsyncStorage().then(setTerms);
  }, [queryToFetch, getDataAsyncStorage]);

  function searchAgain(term: string) {
    setQueryToFetch(term);
    setSearchText(term);
  }
  function forget(position: number) {
    keyboard.dismiss();
    void forgetSearch(position).then(setTerms);
  }

  if (queryToFetch) return <ProductSearch searchText={queryToFetch} />;
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {terms?.length === 0 ? (
        <SearchPanel title={t.chooseBiller.search.title} subTitle={t.chooseBiller.search.subTitle} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
          {terms?.map((term, position) => (
            <View key={term} style={styles.row}>
              <HybridPressable
                testID={`last-searches-search-${position}`}
                aria-label={t.recentSearches.search(term)}
                onPress={() => searchAgain(term)}
                style={styles.term}
              >
                <TablerIcon name="search" size={gridUnits(2.5)} color={COLORS.SURFACE[700]} />
                <TypographyLegacy numberOfLines={1} style={styles.words}>
                  {term}
                </TypographyLegacy>
              </HybridPressable>
              <IconButton.Tertiary
                iconName="x"
                testID={`last-searches-x-${position}`}
                title={t.recentSearches.forget(term)}
                propTablerIcon={{ color: COLORS.SURFACE[700] }}
                onPress={() => forget(position)}
              />
            </View>
          ))}
        </ScrollView>
      )}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: gridUnits(0.5), borderBottomWidth: 1, borderColor: COLORS.SURFACE[300] },
  term: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: gridUnits(2) },
  words: { flex: 1, marginLeft: gridUnits(1.5) },
});
