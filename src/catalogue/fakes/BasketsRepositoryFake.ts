import { ItemAlreadyInBasketError } from '@/domain/errors';
import { AlertType, Basket, type BasketItem, type BasketPrices } from '@/domain/marketplace/Basket';
import type { Product } from '@/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '@/domain/marketplace/productAtLocation';
import type { BasketsRepository } from '@/ports/repositories/BasketsRepository';
import { FIXTURE_BASKET_1 } from '../../../samples/baskets';
import { TODAY } from '../../../samples/instants';
import { getLocationIdFixture, getProductsFixture } from '../../../samples/products';

const noPrices = (): BasketPrices => ({ priceAfterTaxes: 0, priceBeforeTaxes: 0, taxesBreakdown: [] });

const created = (): Basket => ({
  basketItems: [],
  prices: noPrices(),
  alert: { alertType: AlertType.MINIMUM_ORDER_PRICE_NOT_REACHED, requiredValue: 20000 },
});

const lineOf = ({ basketItems }: Basket, productId: string) =>
  basketItems.find(({ product }) => product.productId === productId);

/** Only the sample product can be added, and it adds one unit's prices, whatever its quantity. */
function addLine({ basketItems, prices }: Basket, productId: string, quantity: number) {
  const product = getProductsFixture().products.find((one) => one.productId === productId);
  if (!product) return;
  basketItems.push({ product, quantity, createdAt: TODAY, updatedAt: TODAY });

  const unit = productPricesFromProductLocationsGivenUserLocationId(product.locations, getLocationIdFixture())!;
  prices.priceAfterTaxes += unit.priceAfterTaxes;
  prices.priceBeforeTaxes += unit.priceBeforeTaxes;
  for (const { taxType, rate } of unit.taxes) {
    const cost = (unit.priceBeforeTaxes * rate) / 100;
    const tax = prices.taxesBreakdown.find(({ type }) => type === taxType);
    if (tax) tax.cost += cost;
    else prices.taxesBreakdown.push({ type: taxType, cost });
  }
}

function setQuantity(basket: Basket, line: BasketItem, quantity: number) {
  if (quantity === 0) basket.basketItems = basket.basketItems.filter((other) => other !== line);
  else line.quantity = quantity;
}

export class BasketsRepositoryFake implements BasketsRepository {
  /** On the class, so that it outlives the container of a story. */
  private static held?: Basket;

  private change(work: (basket: Basket) => void) {
    const basket = (BasketsRepositoryFake.held ??= created());
    work(basket);
    return basket;
  }

  fetchBasket = async () => BasketsRepositoryFake.held ?? FIXTURE_BASKET_1;

  createBasket = async () => {
    BasketsRepositoryFake.held = created();
  };

  addProduct = async ({ product }: { product: Product; quantity?: number }) =>
    this.change((basket) => {
      if (lineOf(basket, product.productId)) throw new ItemAlreadyInBasketError();
      addLine(basket, product.productId, product.displaySize);
    });

  updateProduct = async ({ productId, quantity }: { productId: string; quantity: number }) =>
    this.change((basket) => {
      const line = lineOf(basket, productId);
      if (line) setQuantity(basket, line, quantity);
    });

  removeProduct = async (productId: string) =>
    this.change((basket) => {
      const line = lineOf(basket, productId);
      if (line) setQuantity(basket, line, Math.max(line.quantity - line.product.displaySize, 0));
    });

  emptyBasket = async () => {
    const { held } = BasketsRepositoryFake;
    if (held) Object.assign(held, { basketItems: [], prices: noPrices() });
  };

  addItemsBatch = async ({ itemsBatch }: { itemsBatch: { product: Product; quantity: number }[] }) =>
    this.change((basket) => {
      for (const { product, quantity } of itemsBatch) {
        const line = lineOf(basket, product.productId);
        if (line) setQuantity(basket, line, quantity);
        else addLine(basket, product.productId, quantity);
      }
    });
}
