/*
 * Gathers the new releases, the categories and the basket into what one screen needs. A read
 * without its data counts as missing, and as failed if it also has an error. The products are
 * grouped by main category, in the order of the categories, and categories without any are left
 * out.
 */
import type { Category } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useHasBasket } from '@/state/basket';
import { useFetchNewReleases, useMarketplaceCategories, useShouldShowNewReleasesBanner } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';

/** In the order of the categories. A product of none of them is left out. */
const groupByCategory = (newReleases: Product[], categories: Category[]) =>
  categories
    .map((category) => ({
      category,
      products: newReleases.filter(({ categories: own }) => own.mainCategory?.externalId === category.externalId),
    }))
    .filter(({ products }) => products.length > 0);

export function useNewReleasesViewModel() {
  const releases = useFetchNewReleases();
  const categories = useMarketplaceCategories();
  const basket = useHasBasket();
  const { showNewReleasesBanner } = useShouldShowNewReleasesBanner();

  // An error alone does not put a read here: one that still has data from before is not missing.
  const missing = [
    !releases.newReleases && releases,
    !categories.data && categories,
    !basket.hasBasket && basket,
  ].filter((read) => read !== false);
  const failed = missing.filter(({ error }) => error);
  // Categories from before are still good to group by.
  useReportFailure(categories.data && categories.error, MarketplaceFlowScreen.NEW_RELEASES);

  // The loader flag is true for a failed read as well, so the error is what tells waiting from
  // failure.
  return {
    showLoader: missing.length > 0,
    /** Why there is no list. */
    error: failed[0]?.error,
    // Only failed reads are asked again; those still under way are left alone.
    retry: () => failed.forEach((read) => void read.refetch()),
    orderedProducts: groupByCategory(releases.newReleases ?? [], categories.categories),
    listBannerURL: showNewReleasesBanner?.images?.productsListBanner ?? '',
  };
}
