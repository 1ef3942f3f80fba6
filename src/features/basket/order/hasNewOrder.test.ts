import { hasNewOrder } from './hasNewOrder';

const order = (minute: number, deliveryDay: number, finalPrice = 31939) => ({
  finalPrice,
  createdAt: new Date(2026, 5, 8, 10, minute),
  deliveryDate: new Date(2026, 5, deliveryDay, 7),
});

test.each([
  { newest: [order(5, 11), order(1, 11)], known: [order(1, 11)], isPlaced: true },
  { newest: [order(5, 11)], known: [], isPlaced: true },
  { newest: [order(1, 11)], known: [order(1, 11)], isPlaced: false },
  { newest: [order(3, 9), order(1, 11)], known: [order(3, 9)], isPlaced: false },
  { newest: [order(5, 12)], known: [], isPlaced: false },
  { newest: [order(5, 11, 36440)], known: [], isPlaced: false },
])('only a newer order for the same day and price is the lost one, case $#', ({ newest, known, isPlaced }) => {
  expect(hasNewOrder(newest, known, new Date(2026, 5, 11, 7).getTime(), 31939)).toBe(isPlaced);
});
