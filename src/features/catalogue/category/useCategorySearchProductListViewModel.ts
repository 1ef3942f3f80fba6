/*
 * Keeps one marked subcategory in step with the route, the chips and the scrolling of the list. A
 * chip press marks its subcategory and sends the list to the row where that begins. From then on,
 * reports of visible rows are ignored until the list says that its scrolling has ended, so the
 * screen must connect both list callbacks.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { Subcategory } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useIsFocused, useParams } from '@/ports/accessors';
import { NUMS_COLUMNS } from '../grid/ProductRows';
import { firstRowsOf, subcategoryAt } from './arrangement';

/** Stands for whichever subcategory turns out to be the first. */
const FIRST = Symbol('first');

/** Which chip is marked: the chips lead the list, and the list leads the chips. */
export function useCategorySearchProductListViewModel(
  scrollTo: (row: number) => void,
  subcategories: Subcategory[] | undefined,
  products: Product[] | undefined,
) {
  const { category, subcategoryId } = useParams(MarketplaceFlowScreen.CATEGORY_SEARCH);
  const firstRows = useMemo(() => firstRowsOf(products ?? [], NUMS_COLUMNS), [products]);
  // `FIRST` is resolved only on return, because the subcategories may not have loaded yet.
  // Undefined means that no chip is marked.
  const [marked, setMarked] = useState<string | typeof FIRST | undefined>(subcategoryId ?? FIRST);
  const [opened, setOpened] = useState({ name: category.name, subcategoryId });
  // Adjusted during render, so the mark of the former category is not shown under the new one. A
  // route that only loses its `subcategoryId` changes nothing.
  if (opened.name !== category.name || (subcategoryId && opened.subcategoryId !== subcategoryId)) {
    setOpened({ name: category.name, subcategoryId });
    setMarked(subcategoryId ?? FIRST);
  }

  // While the list is being sent somewhere, the rows that pass mark nothing.
  const isSent = useRef(false);
  // A subcategory without products has no row. Returning before the flag is set matters, as no
  // scroll would follow to clear it.
  function send(row: number | undefined) {
    if (row === undefined) return;
    isSent.current = true;
    scrollTo(row);
  }

  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);
  // Runs when focus is gained and when it is lost, but not on mount, where the ref already equals
  // the state. A subcategory named by the route keeps its place.
  const startOver = useEffectEvent(() => {
    if (subcategoryId) return;
    setMarked(undefined);
    send(0);
  });
  useEffect(() => {
    if (wasFocused.current !== isFocused) startOver();
    wasFocused.current = isFocused;
  }, [isFocused]);

  // A list keeps the listener that it was first given.
  const latestRows = useRef(firstRows);
  useLayoutEffect(() => {
    latestRows.current = firstRows;
  }, [firstRows]);
  const [onViewableListItemsChanged] = useState(() => ({ viewableItems: rows }: { viewableItems: ViewToken[] }) => {
    if (isSent.current || !rows[0]) return;
    // With subcategories that begin in rows 0 and 3, top row 2 marks the first and top row 3 the
    // second.
    const atTop = subcategoryAt(rows[0].index ?? 0, latestRows.current);
    if (atTop) setMarked(atTop);
  });

  return {
    currentSubCategory: marked === FIRST ? subcategories?.[0]?.externalId : marked,
    setCurrentSubcategory(externalId: string | undefined) {
      setMarked(externalId);
      if (externalId) send(firstRows.get(externalId));
    },
    onViewableListItemsChanged,
    onListScrollEnd() {
      isSent.current = false;
    },
  };
}
