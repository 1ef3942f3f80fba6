/* White, for the blue headers. */
export { default as cartEmptyPNG } from './cart.svg';
export { default as cartFilledPNG } from './cart-filled.svg';
export { default as whatsappLogoPNG } from './chat.svg';
export { default as magnifierPNG } from './magnifier.svg';

export { default as emptyBoxPNG } from './empty-box.svg';
export { default as heartPNG } from './heart.svg';
export { default as heartFilledPNG } from './heart-filled.svg';
/** Three times as wide as high. */
export { default as newReleaseTagPNG } from './new-release.svg';
