/** Of the total bar's three messages, each in its message's colour. */
export { default as boxSeamImage } from './box-seam-2.svg';
export { default as cubeSendImage } from './cube-send-2.svg';
export { default as truckDeliveryImage } from './truck-delivery-1.svg';
