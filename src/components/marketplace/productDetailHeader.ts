import type { CategoryName } from '@/domain/marketplace/Category';
import type { ProductDetailParams } from '@/navigation/homeParams';
import type { Texts } from '@/texts/esMxLocale';
import { marketplaceHeader, type MarketplaceHeaderProps } from './MarketplaceHeader';

/** Options of a product's page. A stack that lists products has its own, so that going back returns to its list. */
export const productDetailHeader =
  (t: Texts, more?: MarketplaceHeaderProps) =>
  ({ route }: { route: { params?: Partial<ProductDetailParams> } }) => {
    // A link to a product brings its category's key, where a card brings the label.
    const category = route.params?.categoryName;
    return marketplaceHeader({ title: t.marketplaceCategories[category as CategoryName] ?? category, ...more });
  };
