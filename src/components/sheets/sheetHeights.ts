import { gridUnits } from '../tokens/gridUnits';

export const HEADER_HEIGHT = gridUnits(6);
/** What the swipe bar takes above the title row or the body. */
const SWIPE_BAR_HEIGHT = gridUnits(2);

interface SheetHeights {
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

/** The full-screen header covers the swipe bar and the title row. */
const calculateFullScreenModalHeight = (screen: number, top: number, showLabel: boolean) =>
  screen - top - HEADER_HEIGHT + SWIPE_BAR_HEIGHT + (showLabel ? HEADER_HEIGHT : 0);

/** A modal sheet opens over 60 % of the screen at most; one that needs more can be drawn up to full screen. */
export function sheetHeights(asked: Asked, screen: number, { top, bottom }: Insets): SheetHeights {
  const cap = 0.6 * screen;
  const needed = asked.height + SWIPE_BAR_HEIGHT;
  const open = (asked.initialModalHeightForce || (asked.alwaysVisible ? needed : Math.min(needed, cap))) + bottom;
  return {
    open,
    // Always above where it opens: the way between the two moves the header.
    full: Math.max(open + 1, calculateFullScreenModalHeight(screen, top, asked.showLabel)),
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

/** What the highest sheet leaves of its backdrop: a touch there may be the only way out. */
const LEAST_BACKDROP = gridUnits(4);

/** Points, or a part of the screen such as "75%". */
export const snapHeight = (point: number | string, screen: number, { top, bottom }: Insets) =>
  Math.min(
    (typeof point === 'number' ? point : (parseFloat(point) / 100) * screen) + bottom,
    screen - top - LEAST_BACKDROP,
  );
