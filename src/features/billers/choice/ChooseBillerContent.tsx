/*
 * Lists a category's billers by name, lets the seller search them, and carries a chosen one to the
 * next step of the sale. A press in the list, a press in the search and a biller id from the route
 * all go through `select`, which gets the biller's details from `useBillerChoice`. A biller with
 * one variant goes straight on; otherwise the sheet opens and the seller picks there. The search
 * window and the sheet keep their state here, and the steps themselves are given by the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { NoResultsInSearch } from '@/components/marketplace/NoResultsInSearch';
import { Search } from '@/components/search/Search';
import { StatusBarStyle, useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { BillerInfo } from '@/domain/sales/billers';
import { isGiftCard, isTopUp, isUtility } from '@/domain/sales/vocabulary';
import { SellBillerFlowScreen } from '@/navigation/routes';
import { useClock, useParams, useSafeArea } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { useBillersRepositoryBillers } from '../operations';
import { BillerDetails, Billers, sortedByName } from '../rules';
import { Unread, useReportFailedRefresh } from '../Unread';
import { BillerSkeletonLoader } from './BillerSkeletonLoader';
import { FullHeightSearch } from './FullHeightSearch';
import { BillerList, BillerRow, Question, SelectableList } from './lists';
import { useBillerChoice, type SaleSteps } from './useBillerChoice';
import { ROW_HEIGHT, VariantsBottomSheet, type VariantsSheetState } from './VariantsBottomSheet';

/**
 * The closed sheet, used at the start and again whenever the sheet hides. Hiding therefore drops
 * its title and options as well.
 */
const NO_SHEET: VariantsSheetState = { title: '', height: ROW_HEIGHT, options: [], visible: false };

export function ChooseBillerContent(steps: SaleSteps) {
  const { t } = useTranslation();
  const { payingWith, category, subcategory, billerId } = useParams(SellBillerFlowScreen.CHOOSE_BILLER);
  const { clock } = useClock();
  const { bottom } = useSafeArea();
  const { setStyle } = useStatusBarContext();
  // `subcategory` is there when the seller came through the utility subcategories; `CashOrCard`
  // pushes this screen without one.
  const read = useBillersRepositoryBillers(category, subcategory);
  const { awaitedId, selectBiller, navigateToNextScreenWith } = useBillerChoice(steps, { payingWith, category });
  // Closing the search leaves the query as it is, so the search opens again with the same text and
  // results.
  const [query, setQuery] = useState('');
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  // Kept apart from `sheet`, so that resetting the sheet doesn't take away the biller whose
  // variant was just pressed.
  const [selectedDetails, setSelectedDetails] = useState<BillerInfo>();
  const [sheet, setSheet] = useState(NO_SHEET);
  useReportFailedRefresh(read);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
  // Gift cards, top-ups and utilities are tracked under their own category, anything else under
  // the screen's name.
  const isNamed = isGiftCard(category) || isTopUp(category) || isUtility(category);
  useSetScreenAnalytics(isNamed ? category : SellBillerFlowScreen.CHOOSE_BILLER);

  // The status bar changes first and the window opens a turn later, so the dark style is already
  // asked for when the light strip appears.
  function openSearch() {
    setStyle(StatusBarStyle.DARK_CONTENT);
    void clock.setImmediate().then(() => setIsSearchOpen(true));
  }

  // Goes back to the style that the screen asks for on focus.
  function closeSearch() {
    setStyle(StatusBarStyle.LIGHT_CONTENT);
    setIsSearchOpen(false);
  }

  const select = (id: string) =>
    selectBiller(id, (biller) => {
      // Waits for the details, so the search stays open with its sign of waiting until then. It
      // covers the whole screen and has to go before the sheet or the next screen shows.
      closeSearch();
      // The `!` relies on `hasOneVariant`: only a biller that passes it is read at index 0.
      if (BillerDetails.hasOneVariant(biller)) return navigateToNextScreenWith(biller, biller.variants[0]!);
      const options = BillerDetails.variantsToListOptions(biller);
      setSelectedDetails(biller);
      // One row more than there are options, plus the bottom inset: 3 options make 4 rows and the
      // inset.
      setSheet({ title: biller.name, options, height: (options.length + 1) * ROW_HEIGHT + bottom, visible: true });
    });

  // `select` is a new function on each render. As an effect event it can be called in its latest
  // form without being a dependency, which would choose the biller again after each render.
  const selectGiven = useEffectEvent(select);
  useEffect(() => {
    if (billerId) selectGiven(billerId);
  }, [billerId]);

  // A biller that came with the route may stand far down the list, where its own sign of waiting is not seen.
  if (read.isLoading || (billerId && billerId === awaitedId))
    return isTopUp(category) ? <BillerSkeletonLoader.WithoutFeatured /> : <BillerSkeletonLoader.WithFeatured />;
  // Covers a first read that failed. When a later refresh fails, the list stays and
  // `useReportFailedRefresh` reports it.
  if (read.isLoadingError) return <Unread read={read} />;

  // The page shows this whole list whatever the query is; only the search window gets the filtered
  // one.
  const sorted = sortedByName(read.billers);
  const found = Billers.filterMatching(sorted, query);
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        <Question>{t.chooseBiller.whichIsTheCompany}</Question>
        <Search placeholder={t.chooseBiller.searchCompanies} onPress={openSearch} style={styles.line} />
        <TypographyLegacy.Caption color={FontColor.MEDIUM} style={styles.line}>
          {t.chooseBiller.allCompanies}
        </TypographyLegacy.Caption>
        <ScrollView keyboardShouldPersistTaps="handled">
          <SelectableList>
            {sorted.map((biller) => (
              <BillerRow
                key={biller.id}
                biller={biller}
                isAwaited={biller.id === awaitedId}
                onPress={() => select(biller.id)}
              />
            ))}
          </SelectableList>
        </ScrollView>
      </ViewAvoidingKeyboard>
      <VariantsBottomSheet
        selectedBillerDetails={selectedDetails}
        bottomSheetState={sheet}
        onHide={() => setSheet(NO_SHEET)}
        navigateToNextScreenWith={navigateToNextScreenWith}
      />
      <FullHeightSearch
        aria-label={t.chooseBiller.searchCompanies}
        visible={isSearchOpen}
        query={query}
        setQuery={setQuery}
        onRequestClose={closeSearch}
      >
        <BillerList billers={found} awaitedId={awaitedId} onSelectBiller={({ id }) => select(id)} />
        {!Billers.isEmpty(found) && <NoResultsInSearch />}
      </FullHeightSearch>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: gridUnits(2), marginVertical: gridUnits(1) } });
