import { Dimensions, PixelRatio } from 'react-native';

/** The window for which the designs are drawn. */
export const BASE_LAYOUT_DIMENSIONS = { height: 780, width: 360 };
export const SCREEN_DIMENSIONS = { HEIGHT: 'HEIGHT', WIDTH: 'WIDTH' } as const;

const window = Dimensions.get('window');
const FACTOR = {
  WIDTH: window.width / BASE_LAYOUT_DIMENSIONS.width,
  HEIGHT: window.height / BASE_LAYOUT_DIMENSIONS.height,
};

/** Snapped to a device pixel first, then to a whole unit. */
const scaled = (measure: number, factor: number) => Math.round(PixelRatio.roundToNearestPixel(measure * factor));

/** A design measure in this window, by its width or by its height at start. */
export const getPixelsWidth = (measure: number) => scaled(measure, FACTOR[SCREEN_DIMENSIONS.WIDTH]);
export const getPixelsHeight = (measure: number) => scaled(measure, FACTOR[SCREEN_DIMENSIONS.HEIGHT]);
