/** The card terminal's drawings, in the manner of the illustrations. */
export { default as amountPicture } from './amount.svg';
export { default as incomeBanner } from './banner-income.svg';
export { default as payingBanner } from './banner-paying.svg';
export { default as shopBanner } from './banner-shop.svg';
export { default as contactlessCard } from './card-contactless.svg';
export { default as debitCard } from './card-debit.svg';
export { default as declinedPicture } from './card-declined.svg';
export { default as validatingPicture } from './card-validating.svg';
export { default as voucherCard } from './card-voucher.svg';
export { default as ornamentPicture } from './ornament.svg';
export { default as searchingPicture } from './searching.svg';
export { default as terminalWithCardPicture } from './terminal-card.svg';
export { default as terminalOnPicture } from './terminal-check.svg';
export { default as terminalWithPinPicture } from './terminal-pin.svg';
export { default as terminalPicture } from './terminal.svg';
export { default as brandGradient } from './brand-gradient.svg';
