import { createContext, useContext, useState, type ReactNode } from 'react';
import type { BillerService, TopUpSubcategory } from '@/domain/services/billers';
import type { Section } from '@/domain/services/vocabulary';
import { provided } from '@/state/holders/provided';
import { useFetchTopUpBillers, useFetchTopUpSubCategories } from '../operations';

interface Choices {
  providerName?: string;
  providerImage?: string;
  subCategory?: string;
  billerService?: BillerService;
  phoneNumber?: string;
  /** Of the tile with which the sale began, whatever it sells. */
  providerSection?: Section;
}

interface TopUpState extends Choices {
  subcategories?: TopUpSubcategory[];
  isLoadingSubcategories: boolean;
  subcategoriesError: Error | null;
  refetchSubcategories: () => unknown;
  billerServices?: BillerService[];
  isLoadingBillers: boolean;
  billersError: Error | null;
  refetchBillers: () => unknown;
}

type TopUpUpdater = { [Name in keyof Choices as `set${Capitalize<Name>}`]-?: (value: Choices[Name]) => void };

export const TopUpContext = createContext<TopUpState | undefined>(undefined);
/** Never changes: a screen that only writes is not drawn again. */
export const TopUpUpdaterContext = createContext<TopUpUpdater | undefined>(undefined);

export function TopUpContextProvider({ children }: { children: ReactNode }) {
  const [choices, setChoices] = useState<Choices>({});
  const [updater] = useState((): TopUpUpdater => {
    const setter =
      <Name extends keyof Choices>(name: Name) =>
      (value: Choices[Name]) =>
        setChoices((before) => (before[name] === value ? before : { ...before, [name]: value }));
    return {
      setProviderName: setter('providerName'),
      setProviderImage: setter('providerImage'),
      setSubCategory: setter('subCategory'),
      setBillerService: setter('billerService'),
      setPhoneNumber: setter('phoneNumber'),
      setProviderSection: setter('providerSection'),
    };
  });

  const { providerName = '', subCategory = '' } = choices;
  const {
    subcategories,
    isLoading: isLoadingSubcategories,
    error: subcategoriesError,
    refetch: refetchSubcategories,
  } = useFetchTopUpSubCategories(providerName, { enabled: Boolean(providerName) });
  const {
    billers: billerServices,
    isLoading: isLoadingBillers,
    error: billersError,
    refetch: refetchBillers,
  } = useFetchTopUpBillers(providerName, subCategory, { enabled: Boolean(providerName && subCategory) });

  const state = {
    ...choices,
    ...{ subcategories, isLoadingSubcategories, subcategoriesError, refetchSubcategories },
    ...{ billerServices, isLoadingBillers, billersError, refetchBillers },
  };
  return (
    <TopUpUpdaterContext value={updater}>
      <TopUpContext value={state}>{children}</TopUpContext>
    </TopUpUpdaterContext>
  );
}

const OUTSIDE = 'has to be used within a TopUpContextProvider';

export const useTopUpContext = () => provided(useContext(TopUpContext), `useTopUpContext ${OUTSIDE}`);
export const useTopUpUpdaterContext = () =>
  provided(useContext(TopUpUpdaterContext), `useTopUpUpdaterContext ${OUTSIDE}`);
