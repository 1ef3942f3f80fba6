/*
 * Lets a shopper add a product to the basket, step its quantity up or down, or type an amount.
 * Presses and typed amounts go through one `submit`, which also drives the loading state. The
 * basket line counts units while the controls show packs, so quantities are divided by
 * `displaySize` for display and multiplied by it on the way back. A successful add or typed amount
 * raises a flag for `MinimumPurchase`, which is also given the setter.
 */
import { useState } from 'react';
import { MinimumPurchase } from '@/components/basket/MinimumPurchase';
import { Button } from '@/components/buttons/Button';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { NoStockModal } from '@/components/marketplace/NoStockModal';
import { QuantityController, VariantTypeButton } from '@/components/marketplace/QuantityController';
import type { Product } from '@/domain/marketplace/Product';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useBasketEvents } from '@/state/useBasketEvents';
import { useIsTakingOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';
import { useBasketLine } from '../useBasketLine';
import { QuantityUpdater } from './QuantityUpdater';

const TOTAL_BAR = { height: 68 };

interface BasketControlsProps {
  product: Product;
  /** In units. */
  quantityAvailable: number;
  userLocationId: string | undefined;
}

/** The foot of a product's page. Unlike a card's, a press is sent at once, and its events before it. */
export function BasketControls({ product, quantityAvailable, userLocationId }: BasketControlsProps) {
  const { t } = useTranslation();
  const { displaySize } = product;
  const line = useBasketLine(product);
  const { quantity, newestQuantity } = line;
  const events = useBasketEvents(userLocationId);
  const [addQuantityCount, setAddQuantityCount] = useState(false);
  const [isNoStockShown, setIsNoStockShown] = useState(false);
  /** The packs in the keyboard entry, while that is open. */
  const [typed, setTyped] = useState<string>();
  const { submit, isSubmitting } = useSubmit((change: () => Promise<void>) => change());
  const isTakingOut = useIsTakingOut();
  const isLoading = isSubmitting || isTakingOut;
  // A take-out closes the keyboard entry, so no amount can be submitted from it meanwhile.
  if (isTakingOut && typed !== undefined) setTyped(undefined);

  // The amount replaces the quantity in the basket and is not added to it. Zero removes the line
  // and raises no flag.
  async function updateProductGeneral(units: number) {
    if (units === 0) await line.remove();
    else if (await line.update(units)) setAddQuantityCount(true);
  }

  async function increase() {
    // Asked for when the change runs, because `quantity` is only as recent as the render.
    const before = newestQuantity();
    // With 12 units available and packs of 6, a basket of 6 may go to 12. The next press finds 12
    // < 18 and shows the modal, with no event and no change to the line.
    if (quantityAvailable < before + displaySize) return setIsNoStockShown(true);
    events.sendAddToBasketEvent(product, before, 'detail');
    if (await line.add(before + displaySize)) setAddQuantityCount(true);
  }

  // At one pack or less the line is removed instead of updated: with packs of 6, 18 becomes 12,
  // but 6 removes the line. The remove-from-basket event goes first in both cases, while the
  // product-removed event waits until the removal has succeeded.
  async function decrease() {
    events.sendRemoveFromBasketEvent(product);
    const before = newestQuantity();
    if (before > displaySize) await line.update(before - displaySize);
    else if (await line.remove()) events.sendProductRemovedEvent(product);
  }

  // Undefined means closed, whereas an empty text is an open entry with nothing in it.
  const closeUpdater = () => setTyped(undefined);
  // '3' with packs of 6 becomes 18 units. The entry closes at once, without waiting for the change
  // to finish.
  function updateProductFromQuantityUpdater(packs: string) {
    submit(() => updateProductGeneral(Number(packs) * displaySize));
    closeUpdater();
  }

  return (
    <>
      <MinimumPurchase
        addQuantityCount={addQuantityCount}
        setAddQuantityCount={setAddQuantityCount}
        styleSeparator={TOTAL_BAR}
      />
      {typed === undefined && (
        <DumpDropShadowStyle>
          {quantity > 0 ? (
            <QuantityController
              variantType={VariantTypeButton.PRIMARY}
              product={product}
              quantity={quantity / displaySize}
              isLoading={isLoading}
              onAdd={() => submit(increase)}
              onRemove={() => submit(decrease)}
            />
          ) : (
            <Button.Primary
              title={quantityAvailable === 0 ? t.productCard.soldOut : t.productCard.add}
              disabled={quantityAvailable === 0}
              isLoading={isLoading}
              onPress={() => submit(increase)}
            />
          )}
        </DumpDropShadowStyle>
      )}
      <QuantityUpdater
        open={typed !== undefined}
        value={typed ?? ''}
        onUpdateValue={setTyped}
        onUpdateQuantity={updateProductFromQuantityUpdater}
        onClose={closeUpdater}
      />
      <NoStockModal visible={isNoStockShown} onClose={() => setIsNoStockShown(false)} />
    </>
  );
}
