import { createContext, useContext, useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';
import { useAnalytics, useClock, useKeyboard } from '@/ports/accessors';
import { useSessionEnd } from './holders/createHolder';
import { provided } from './holders/provided';
import { forgetSearches, getDataAsyncStorage, rememberSearch } from './recentSearches';

const PAUSE_IN_TYPING = 1000;

interface Search {
  /** What is being typed in a search header. */
  searchText: string;
  setSearchText(text: string): void;
  /** What the search screens look for. */
  queryToFetch: string;
  setQueryToFetch(text: string): void;
  /** The recent searches, newest first. */
  getDataAsyncStorage(): Promise<string[]>;
}

const SearchContext = createContext<Search | undefined>(undefined);

/** One product search for the home, the marketplace and the basket. */
export function SearchProvider({ children }: { children: ReactNode }) {
  const { clock } = useClock();
  const { keyboard } = useKeyboard();
  const { analytics } = useAnalytics();
  const [searchText, setSearchText] = useState('');
  const [queryToFetch, setQueryToFetch] = useState('');
  useSessionEnd(() => {
    setSearchText('');
    setQueryToFetch('');
    void forgetSearches();
  });

  const [settle] = useState(() =>
    clock.debounce((text: string) => {
      setQueryToFetch(text);
      keyboard.dismiss();
    }, PAUSE_IN_TYPING),
  );
  useEffect(() => settle(searchText), [settle, searchText]);

  const record = useEffectEvent((term: string) => {
    void rememberSearch(term);
    void analytics.logGTagSearchEvent({ search_term: term });
  });
  useEffect(() => {
    const term = queryToFetch.trim();
    if (term) record(term);
  }, [queryToFetch]);

  const value = useMemo(
    () => ({ searchText, setSearchText, queryToFetch, setQueryToFetch, getDataAsyncStorage }),
    [searchText, queryToFetch],
  );
  return <SearchContext value={value}>{children}</SearchContext>;
}

export const useSearch = () => provided(useContext(SearchContext), 'useSearch must be used within a SearchContext');
