import { useState } from 'react';
import { Basket } from '@/domain/marketplace/Basket';
import type { Subcategory } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';
import { availableAt } from '@/domain/marketplace/productAtLocation';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { BasketCheckoutFlowScreen, RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useRemoveProduct } from '@/state/basket';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useProducts } from '@/state/productLists';
import { useSendBrazeEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import type { BasketLines } from './useBasketLines';

const MOST_SUGGESTIONS = 3;

interface Opening {
  /** Of the line that cannot be supplied. */
  productId: string;
  subcategory?: Subcategory;
  /** Absent until they have been read; then they stay, also when one is added. */
  suggestions?: Product[];
  isWanted: boolean;
}

/** What is offered in place of a line that cannot be supplied. */
export function useSuggestions({ basket, userLocationId }: BasketLines) {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { keyboard } = useKeyboard();
  const attempt = useBasketAttempt(BasketCheckoutFlowScreen.BASKET_DETAIL);
  const { removeProduct } = useRemoveProduct();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { categories, isLoading: isLoadingCategories } = useMarketplaceCategories();
  const [opening, setOpening] = useState<Opening>();

  const subcategoryExternalId = opening?.subcategory?.externalId;
  const isLoadingProducts = Boolean(opening && !opening.suggestions);
  const read = useProducts({ subcategoryExternalId }, { enabled: isLoadingProducts && Boolean(subcategoryExternalId) });
  if (opening && isLoadingProducts && !read.isFetching) {
    const suggestions = (subcategoryExternalId ? (read.products ?? []) : [])
      .filter(
        (product) => availableAt(product, userLocationId) && !Basket.getProductQuantity(product.productId, basket),
      )
      .slice(0, MOST_SUGGESTIONS);
    setOpening({ ...opening, suggestions });
  }

  const close = () => setOpening((held) => held && { ...held, isWanted: false });

  const { submit: removeCurrentProductAndIsNotBottomSheetVisible, isSubmitting } = useSubmit(async () => {
    if (!opening?.isWanted) return;
    const { productId } = opening;
    if (!(await attempt(() => removeProduct(productId)))) return;
    close();
    sendBrazeEvent(BrazeEventType.PRODUCT_REMOVED, { product_id: productId });
  });

  return {
    suggestions: opening?.suggestions ?? [],
    isSheetWanted: Boolean(opening?.isWanted && opening.suggestions),
    isLoadingProducts,
    isLoadingCategories,
    isRemoving: isSubmitting,
    openBottomSheet: (subcategory: Subcategory | undefined, productId: string) => {
      keyboard.dismiss();
      setOpening({ productId, subcategory, isWanted: true });
    },
    removeCurrentProductAndIsNotBottomSheetVisible,
    goToAllCategories: () => {
      const category = categories.find(({ categoryId }) => categoryId === opening?.subcategory?.categoryId);
      if (!category) return;
      close();
      currentFlow.pushToCategorySearch({ category });
    },
  };
}
