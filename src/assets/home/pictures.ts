/** For a brand-coloured ground. */
export { default as deliveryPNG } from './delivery.svg';
/* 328 by 76. Their left two thirds are free for white words. */
export { default as giroBannerPNG } from './credit-giro.svg';
export { default as propagaBannerPNG } from './credit-propaga.svg';
