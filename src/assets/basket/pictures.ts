/** Of the total bar's three messages, each in its message's colour. */
export { default as boxSeamImage } from './box-seam-2.svg';
export { default as cubeSendImage } from './cube-send-2.svg';
export { default as truckDeliveryImage } from './truck-delivery-1.svg';
/** A lorry and a calendar: the free delivery, and one on a picked day. */
export { default as otherDayShippingImage } from './other-day-shipping.svg';
export { default as freeShippingImage } from './free-shipping.svg';
export { default as noCouponsImage } from './no-coupons.svg';
/** An order being packed. */
export { default as happyPathImage } from './happypath-2.svg';
export { default as lenderMarkImage } from './lender-mark.svg';
