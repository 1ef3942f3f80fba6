/** The scenes of the first slides: 360 x 340, for a brand-coloured ground. A card may cover their lowest 40 points. */
export { default as onboardingAppPicture } from './app.svg';
export { default as onboardingCouponPicture } from './coupon.svg';
export { default as onboardingDeliveryPicture } from './delivery.svg';
export { default as onboardingTimePicture } from './time.svg';
