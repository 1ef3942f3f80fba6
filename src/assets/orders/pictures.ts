export { default as emojiBadPNG } from './emoji-bad.svg';
export { default as emojiGoodPNG } from './emoji-good.svg';
export { default as emojiRegularPNG } from './emoji-regular.svg';
export { default as pencilPNG } from './pencil.svg';
