import { gridUnits } from '../tokens/gridUnits';

export const HEADER_HEIGHT = gridUnits(6);
/** What the swipe bar takes above the title row or the body. */
export const SWIPE_BAR_HEIGHT = gridUnits(2);

export interface SheetHeights {
  /** Where the sheet opens, in points. */
  open: number;
  full: number;
  canExpand: boolean;
}

interface Asked {
  height: number;
  alwaysVisible: boolean;
  initialModalHeightForce?: number;
  showLabel: boolean;
}

/** What the phone's own bars cover. */
interface Insets {
  top: number;
  bottom: number;
}

/** A modal sheet opens over 60 % of the screen at most; one that needs more can be drawn up to full screen. */
export function sheetHeights(asked: Asked, screen: number, { top, bottom }: Insets): SheetHeights {
  const cap = 0.6 * screen;
  const needed = asked.height + SWIPE_BAR_HEIGHT;
  return {
    open: (asked.initialModalHeightForce || (asked.alwaysVisible ? needed : Math.min(needed, cap))) + bottom,
    // The full-screen header covers the swipe bar and the title row.
    full: screen - top - HEADER_HEIGHT + SWIPE_BAR_HEIGHT + (asked.showLabel ? HEADER_HEIGHT : 0),
    canExpand: asked.alwaysVisible || needed > cap,
  };
}

/** Where the sheet stands while a finger holds it; `height` is where the finger would have it. */
export function heightWhileDragged(height: number, { open, full, canExpand }: SheetHeights) {
  'worklet';
  if (height <= open) return open;
  return height < full ? height : canExpand ? full : open;
}

/** Whether a released sheet goes to full screen: there is no distance to reach, only a direction. */
export function fillsAfterRelease(height: number, { open, full, canExpand }: SheetHeights, isFull: boolean) {
  'worklet';
  return canExpand && (isFull ? height >= full : height > open);
}

/** Points, or a part of the screen such as "75%"; never over the top inset. */
export const snapHeight = (point: number | string, screen: number, { top, bottom }: Insets) =>
  Math.min((typeof point === 'number' ? point : (parseFloat(point) / 100) * screen) + bottom, screen - top);
