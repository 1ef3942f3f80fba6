import type { StackNavigationOptions } from '@react-navigation/stack';
import { names } from '@/domain/names';
import { useSearch } from '@/state/search';
import { COLORS } from '../tokens/colors';
import { BaseHeaderWithSearch, type BaseHeaderWithSearchProps } from './BaseHeaderWithSearch';

export const SearchHeaderType = names('HOME');
export type SearchHeaderType = keyof typeof SearchHeaderType;

const looks = { HOME: { backgroundColor: COLORS.PRIMARY[500], iconColor: COLORS.SURFACE[100] } };

interface MarketplaceHeaderWithSearchProps extends Pick<
  BaseHeaderWithSearchProps,
  'showFullSearch' | 'basketEnabled' | 'leftIcon' | 'terminalEnabled'
> {
  type: SearchHeaderType;
  styleContainerBaseHeader?: BaseHeaderWithSearchProps['styleContainer'];
}

/** The header of the tabs. */
export const MarketplaceHeaderWithSearch = ({
  type,
  styleContainerBaseHeader,
  ...others
}: MarketplaceHeaderWithSearchProps) => (
  <BaseHeaderWithSearch {...looks[type]} {...others} styleContainer={styleContainerBaseHeader} updateBasket={false} />
);

function ProductSearchHeader() {
  const { searchText, setSearchText } = useSearch();
  return (
    <BaseHeaderWithSearch
      backgroundColor={COLORS.PRIMARY[500]}
      showFullSearchCancel
      basketEnabled={false}
      searchText={searchText}
      setSearchText={setSearchText}
    />
  );
}

/** Options of a route whose header is the input of the product search. */
export const productSearchHeader: StackNavigationOptions = {
  headerShown: true,
  headerMode: 'screen',
  header: () => <ProductSearchHeader />,
};
