export { default as alertPicture } from './alert.svg';
export { default as compassPicture } from './compass.svg';
export { default as giftPicture } from './gift.svg';
export { default as productPicture } from './product.svg';
export { default as supportPicture } from './support.svg';
export { default as topUpPicture } from './top-up.svg';
export { default as utilityPicture } from './utility.svg';
