import { Dimensions } from 'react-native';

/** Measured once, when the application starts. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

export const cardSpacing = 8;
export const cardWidth = 0.85 * screenWidth;
export const zoomedCardHeight = 0.78 * screenHeight;
export const zoomedImageHeight = 0.6 * zoomedCardHeight;
export const zoomedImageWidth = 0.82 * screenWidth - 4 * cardSpacing;
