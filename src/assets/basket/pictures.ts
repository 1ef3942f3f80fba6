/** Of the total bar's three messages, each in its message's colour. */
export { default as boxSeamImage } from './box-seam-2.svg';
export { default as cubeSendImage } from './cube-send-2.svg';
export { default as truckDeliveryImage } from './truck-delivery-1.svg';
/** White, for brand-coloured grounds. */
export { default as cartFillImage } from './cart-fill-4.svg';
export { default as cartNoFillImage } from './cart-no-fill-4.svg';
