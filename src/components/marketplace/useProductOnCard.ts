import type { Product } from '@/domain/marketplace/Product';
import {
  availableAt,
  locationOf,
  productPricesFromProductLocationsGivenUserLocationId,
} from '@/domain/marketplace/productAtLocation';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/** A product as the shop's warehouse has it, and the way to its page. `source` names the list for analytics. */
export function useProductOnCard(product: Product, userLocationId: string | undefined, source: string) {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { mainCategory } = product.categories;
  const location = locationOf(product, userLocationId);
  const quantityAvailable = availableAt(product, userLocationId);
  return {
    prices: productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId),
    /** In units, of whole packs. */
    quantityAvailable,
    isSoldOut: quantityAvailable === 0,
    isNewRelease: Boolean(location?.isNewRelease),
    openDetail: () =>
      currentFlow.pushToProductDetail({
        categoryName: mainCategory && t.marketplaceCategories[mainCategory.name],
        productId: product.productId,
        quantityAvailable,
        source,
      }),
  };
}
