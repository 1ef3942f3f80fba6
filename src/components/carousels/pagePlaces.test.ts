import { copiesOf, distanceFrom, pageAt } from './pagePlaces';

it.each([
  { count: 0, loop: true, row: '' },
  { count: 1, loop: true, row: '0' },
  { count: 3, loop: false, row: '012' },
  { count: 2, loop: true, row: '101' + '01' + '010' },
  { count: 4, loop: true, row: '123' + '0123' + '012' },
])('$count pages, looping $loop, stand as $row', ({ count, loop, row }) => {
  const copies = copiesOf(count, loop);
  expect(Array.from({ length: count + 2 * copies }, (_, place) => pageAt(place, count, copies)).join('')).toBe(row);
});

it.each([
  { position: 0.25, copies: 0, distances: [0.25, 0.75, 1] },
  { position: 3, copies: 3, distances: [0, 1, 1] },
  { position: 2.5, copies: 3, distances: [0.5, 1, 0.5] },
  { position: 6, copies: 3, distances: [0, 1, 1] },
])('at $position with $copies copies three pages are $distances away', ({ position, copies, distances }) => {
  expect([0, 1, 2].map((page) => distanceFrom(page, position, 3, copies))).toEqual(distances);
});
