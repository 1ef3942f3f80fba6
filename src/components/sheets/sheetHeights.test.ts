import { fillsAfterRelease, heightWhileDragged, sheetHeights, snapHeight } from './sheetHeights';

const SCREEN = 800;
const bars = { top: 24, bottom: 0 };
const asked = { height: 0, alwaysVisible: false, showLabel: false };

it.each([
  { name: 'what the body needs', ask: { height: 300 }, open: 316, canExpand: false },
  { name: 'exactly the cap', ask: { height: 464 }, open: 480, canExpand: false },
  { name: 'more than the cap', ask: { height: 465 }, open: 480, canExpand: true },
  { name: 'a persistent sheet', ask: { height: 600, alwaysVisible: true }, open: 616, canExpand: true },
  { name: 'a forced height', ask: { height: 900, initialModalHeightForce: 560 }, open: 560, canExpand: true },
])('opens at $open points for $name', ({ ask, open, canExpand }) => {
  expect(sheetHeights({ ...asked, ...ask }, SCREEN, bars)).toMatchObject({ open, canExpand });
});

it('hides the swipe bar and the title row under the full-screen header', () => {
  // The header ends 24 + 48 points from the top.
  expect(sheetHeights(asked, SCREEN, bars).full).toBe(SCREEN - 72 + 16);
  expect(sheetHeights({ ...asked, showLabel: true }, SCREEN, bars).full).toBe(SCREEN - 72 + 16 + 48);
  expect(sheetHeights({ ...asked, height: 728, alwaysVisible: true }, SCREEN, bars).full).toBeGreaterThan(744);
});

it.each([
  { finger: 300, canExpand: true, isFull: false, shown: 480, fills: false },
  { finger: 481, canExpand: true, isFull: false, shown: 481, fills: true },
  { finger: 900, canExpand: true, isFull: false, shown: 744, fills: true },
  { finger: 743, canExpand: true, isFull: true, shown: 743, fills: false },
  { finger: 744, canExpand: true, isFull: true, shown: 744, fills: true },
  { finger: 600, canExpand: false, isFull: false, shown: 600, fills: false },
  { finger: 900, canExpand: false, isFull: false, shown: 480, fills: false },
])('with the finger at $finger it stands at $shown', ({ finger, canExpand, isFull, shown, fills }) => {
  const heights = { open: 480, full: 744, canExpand };
  expect(heightWhileDragged(finger, heights)).toBe(shown);
  expect(fillsAfterRelease(finger, heights, isFull)).toBe(fills);
});

it('keeps its height above the bar at the bottom of the phone', () => {
  const withButtons = { top: 24, bottom: 48 };
  expect(sheetHeights({ ...asked, height: 300 }, SCREEN, withButtons).open).toBe(316 + 48);
  expect(snapHeight(600, SCREEN, withButtons)).toBe(648);
});

it('takes points and parts of the screen, and leaves some backdrop to touch', () => {
  expect([600, '75%', 900, '100%'].map((point) => snapHeight(point, SCREEN, bars))).toEqual([600, 600, 744, 744]);
});
