import { Hono, type Context } from 'hono';
import { createMarketplaceConfigurationVariables } from '../../samples/configuration';
import { totals } from '../../samples/totals';
import type { BasketDto, BasketItemDto } from '../../src/domain/marketplace/Basket';
import type { ProductDto } from '../../src/domain/marketplace/Product';
import { findProduct } from '../catalogue';
import { wholePictureAddresses } from '../pictures';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import { part, type World } from '../World';

/** Whole cents. */
export const { orderMinimumPurchaseQuantity: MINIMUM_ORDER, freeDeliveryMinimumPurchaseQuantity: FREE_DELIVERY } =
  createMarketplaceConfigurationVariables();

/** The lines of each account's basket. A product stays there as it was when it was put in. */
export const basketLines = part(() => new Map<string, BasketItemDto[]>());

interface SentItem {
  product: Pick<ProductDto, 'productId'>;
  quantity: number;
}

/** One basket per shop keeper, which the first read has to ask for. */
export function baskets(world: World) {
  const app = new Hono().use(wholePictureAddresses);
  const all = basketLines(world);

  /** Answers with the whole basket, once it has been changed. */
  const basket =
    <Sent>(change: (lines: BasketItemDto[], sent: Sent, context: Context) => BasketItemDto[]) =>
    async (context: Context) => {
      // Before the basket is looked at: nothing may come between its reading and its change.
      const text = await context.req.text();
      const { id, locationId } = signedIn(context, world);
      const before = all.get(id);
      if (!before) throw refusal(404, 'BASKET_NOT_FOUND', 'Basket not found');
      const basketItems = change(before, text && JSON.parse(text), context);
      all.set(id, basketItems);
      const prices = totals(basketItems, locationId);
      const answer: BasketDto = {
        basketItems,
        prices,
        alert:
          prices.priceAfterTaxes < MINIMUM_ORDER
            ? { alertType: 'MINIMUM_ORDER_PRICE_NOT_REACHED', requiredValue: MINIMUM_ORDER }
            : { alertType: 'MINIMUM_PRICE_FOR_FREE_DELIVERY_NOT_REACHED', requiredValue: FREE_DELIVERY },
      };
      return context.json(answer);
    };

  /** A line's new quantity; 0 takes it out, and a product without a line gets one. */
  const withQuantity = (lines: BasketItemDto[], productId: string, quantity: number): BasketItemDto[] => {
    const now = world.now().getTime();
    if (quantity <= 0) return lines.filter(({ product }) => product.productId !== productId);
    if (lines.some(({ product }) => product.productId === productId)) {
      return lines.map((line) => (line.product.productId === productId ? { ...line, quantity, updatedAt: now } : line));
    }
    const product = findProduct(world, (one) => one.productId === productId);
    return [...lines, { product: structuredClone(product), quantity, createdAt: now, updatedAt: now }];
  };

  app.get(
    '/baskets/:userId',
    basket((lines, _sent, context) =>
      context.req.query('updateBasket') === 'true'
        ? lines.map((line) => ({
            ...line,
            product: structuredClone(findProduct(world, ({ productId }) => productId === line.product.productId)),
          }))
        : lines,
    ),
  );
  app.post('/baskets/:userId', (context) => {
    const { id } = signedIn(context, world);
    if (!all.has(id)) all.set(id, []);
    return context.json({}, 201);
  });
  app.delete('/baskets/:userId', (context) => {
    all.set(signedIn(context, world).id, []);
    return context.json({});
  });

  app.post(
    '/baskets/:userId/items',
    basket<SentItem>((lines, { product: { productId }, quantity }) => {
      if (lines.some(({ product }) => product.productId === productId)) {
        throw refusal(409, 'ITEM_ALREADY_IN_BASKET', 'The item is already in the basket');
      }
      return withQuantity(lines, productId, quantity);
    }),
  );
  app.post(
    '/baskets/:userId/itemsBatch',
    basket<{ items: SentItem[] }>((lines, { items }) =>
      items.reduce((after, { product, quantity }) => withQuantity(after, product.productId, quantity), lines),
    ),
  );
  app.patch(
    '/baskets/:userId/items/:productId',
    basket<{ quantity: number }>((lines, { quantity }, context) =>
      withQuantity(lines, context.req.param('productId')!, quantity),
    ),
  );
  app.delete(
    '/baskets/:userId/items/:productId',
    basket((lines, _sent, context) => withQuantity(lines, context.req.param('productId')!, 0)),
  );

  return app;
}
