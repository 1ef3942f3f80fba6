import { leaveInStock } from '../catalogue';
import { changePrice, fillBasket, fillChangedBasket, productOf } from '../sampleBaskets';
import { basketLines } from '../services/baskets';
import type { World } from '../World';
import type { Choice, Subject } from './Subject';

/** Something that happens once, at the moment in which it is chosen. */
const happening = (name: string, happenings: Record<string, (world: World) => void>): Choice => ({
  name,
  options: { '': '…', ...Object.fromEntries(Object.keys(happenings).map((words) => [words, words])) },
  chosen: () => '',
  choose: (world, words) => happenings[words]?.(world),
});

const everyBasket = (fill: (world: World, accountId: string) => void) => (world: World) =>
  world.accounts.forEach(({ id }) => fill(world, id));

const firstLines = (change: (world: World, externalId: string) => void) => (world: World) =>
  new Set([...basketLines(world).values()].flatMap(([first]) => first?.product.externalId ?? [])).forEach((id) =>
    change(world, id),
  );

export const basket: Subject = {
  title: 'Basket',
  choices: [
    happening('Fill the basket (then open it anew)', {
      'with a short, a sold-out, a dearer and a cheaper line': everyBasket(fillChangedBasket),
      'below the order minimum': everyBasket((world, id) => fillBasket(world, id, { 41001: 10 })),
      'below free delivery': everyBasket((world, id) => fillBasket(world, id, { 41001: 10, 41055: 12 })),
      'with tobacco, for SINTABACO': everyBasket((world, id) => fillBasket(world, id, { 41002: 20, 41284: 10 })),
    }),
    happening("The basket's first product", {
      'sells out': firstLines((world, id) => leaveInStock(world, productOf(world, id).productId, 0)),
      'rises by a peso': firstLines((world, id) => changePrice(productOf(world, id), 100)),
    }),
  ],
  hints: [
    "Credit: 8112345678 may buy on it (the lender's code is 1234), 8112345683 is blocked, 8112345684 is offered one.",
    'Coupons to type: SECRETO20 is taken, VERANO and AGOTADO are refused.',
  ],
  screens: [{ name: 'Add a card', path: ['BASKET_CHECKOUT', 'PAYMENT_GATEWAY'] }],
};
