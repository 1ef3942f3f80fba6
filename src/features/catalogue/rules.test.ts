/*
 * Checks the pure rules of the catalogue without rendering anything: prices per piece, the state
 * of a list, rows, the grouping of a category and the order of pills. Each is called directly with
 * small made-up data.
 */
import { aProduct } from '../../../samples/aProduct';
import { getCategoriesSortedByPillOrder } from '@/components/marketplace/pillOrder';
import { NetworkError } from '@/domain/errors';
import type { Category, Subcategory } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';
import { formatPriceMarketplace } from '@/domain/money';
import { arrange, firstRowsOf, subcategoryAt } from './category/arrangement';
import { breakdownOf } from './detail/breakdown';
import { listState } from './grid/listState';
import { splitArrayInArraysOfLength } from './grid/splitArrayInArraysOfLength';

// Per piece, 1000 and 1500 cents over 3 pieces give 333.33 and 500, so 166.67 is earned; rounding
// comes only with the formatting. No pieces, or 0, divide by 1. The 20 pieces of the first case
// are ignored, as it is not asked per piece.
it.each([
  { price: 3013, sell: 3900, pieces: 20, perPiece: false, shown: '$ 30.13 $ 39.00 $ 8.87' },
  { price: 1000, sell: 1500, pieces: 3, perPiece: true, shown: '$ 3.33 $ 5.00 $ 1.67' },
  { price: 1000, sell: 900, pieces: 0, perPiece: true, shown: '$ 10.00 $ 9.00 $ -1.00' },
  { price: 1000, sell: 1500, pieces: undefined, perPiece: true, shown: '$ 10.00 $ 15.00 $ 5.00' },
])('a piece is bought, sold and earns $shown', ({ price, sell, pieces, perPiece, shown }) => {
  const cents = breakdownOf({ priceAfterTaxes: price, sellingPrice: sell }, { customerPieces: pieces }, perPiece);
  expect([cents.buy, cents.sell, cents.earn].map((amount) => formatPriceMarketplace(amount)).join(' ')).toBe(shown);
});

/**
 * The same refusal fails an empty list but leaves a filled one alone. A lost connection fails the
 * filled one too, though not while it is being fetched again.
 */
const some = [aProduct('1')];
it.each([
  { products: undefined, error: null, isFetching: true, state: 'loading' },
  { products: [], error: null, isFetching: false, state: 'empty' },
  { products: [], error: new Error('refused'), isFetching: false, state: 'failed' },
  { products: some, error: new Error('refused'), isFetching: false, state: 'filled' },
  { products: some, error: new NetworkError(), isFetching: false, state: 'failed' },
  { products: some, error: new NetworkError(), isFetching: true, state: 'filled' },
])('a list is $state with error $error, fetching $isFetching', ({ state, ...read }) => {
  expect(listState(read)).toBe(state);
});

// An odd list ends in a shorter row, and a length of 0 gives the whole list as one row instead of
// dividing by it.
it('cuts a list into rows', () => {
  expect(splitArrayInArraysOfLength(2, [1, 2, 3])).toEqual([[1, 2], [3]]);
  expect(splitArrayInArraysOfLength(0, [1, 2, 3])).toEqual([[1, 2, 3]]);
});

it('groups a category by its subcategories, and knows which one is at the top', () => {
  const shelf = (id: string) => ({ subcategoryId: id, externalId: id }) as Subcategory;
  // Each product is called after the shelves that it stands on.
  const products = ['c', 'a', 'ad', 'x', 'b', 'b', 'b', 'b', 'd'].map(
    (name) => ({ name, categories: { subCategories: [...name].map(shelf) } }) as Product,
  );
  // The product ad stands on two shelves and so appears twice, while x is on none of the shelves
  // given and drops out.
  const arranged = arrange(products, [...'abcd'].map(shelf));
  expect(arranged.map(({ name }) => name).join(' ')).toBe('a ad b b b b c ad d');

  // In rows of two, b starts in row 1 and c in row 3. For d the first row is 0, because ad is
  // already there under a.
  const firstRows = firstRowsOf(arranged, 2);
  expect(Object.fromEntries(firstRows)).toEqual({ a: 0, d: 0, b: 1, c: 3 });
  // Row 2 has no first of its own and stays with b. Row 4 holds d, but d is counted from row 0, so
  // c goes on.
  expect([0, 1, 2, 3, 4].map((row) => subcategoryAt(row, firstRows))).toEqual([...'abbcc']);
});

// The names go in as the exact reverse of what is expected, so a sort that did nothing would fail.
it('puts the pills in their order, a category of unknown name last', () => {
  const categories = ['TOYS', 'PETS', 'FOOD', 'DRINKS'].map((name) => ({ name }) as Category);
  expect(getCategoriesSortedByPillOrder(categories).map(({ name }) => name)).toEqual([
    'DRINKS',
    'FOOD',
    'PETS',
    'TOYS',
  ]);
});
