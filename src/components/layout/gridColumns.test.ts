import { toColumns } from './gridColumns';

it.each([
  { items: 'abcde', columns: 2, filled: ['ace', 'bd'] },
  { items: 'abcdef', columns: 3, filled: ['ad', 'be', 'cf'] },
  { items: 'a', columns: 3, filled: ['a', '', ''] },
])('reads $items row by row in $columns columns', ({ items, columns, filled }) => {
  const letters = toColumns([...items], columns, 17).map((column) => column.map(({ item }) => item).join(''));
  expect(letters).toEqual(filled);
});

it.each([
  { item: { name: 'Detergente' }, gap: 17 },
  { item: { name: 'Detergentes' }, gap: 0 },
  { item: 'Not a name, though long', gap: 17 },
  { item: null, gap: 17 },
])('leaves $gap points below $item, and none below the last', ({ item, gap }) => {
  expect(toColumns<unknown>([item, 'last'], 1, 17)[0]!.map((cell) => cell.gap)).toEqual([gap, 0]);
});
