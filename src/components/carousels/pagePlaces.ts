/**
 * An endless row of pages is a row with copies of its last pages before the first and of its first ones after the last.
 * It has come around when it rests on a copy, and goes on from the page itself. So many copies let a hurried finger
 * go on before it rests.
 */
const COPIES = 3;

export const copiesOf = (count: number, loop: boolean) => (loop && count > 1 ? COPIES : 0);

/** The page that stands at a place of the row. */
export const pageAt = (place: number, count: number, copies: number) =>
  count ? (((place - copies) % count) + count) % count : 0;

/**
 * How far a page is from being the current one, 0 to 1, with `position` in places. Copies are as far as the page they
 * copy, so that going on from a page itself changes no picture.
 */
export function distanceFrom(page: number, position: number, count: number, copies: number) {
  'worklet';
  if (!copies) return Math.min(1, Math.abs(position - page));
  const ahead = (((position - copies - page) % count) + count) % count;
  return Math.min(1, ahead, count - ahead);
}
