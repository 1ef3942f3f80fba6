export { default as bank_x2PNG } from './bank.svg';
export { default as coinPNG } from './coin.svg';
export { default as defaultReferencePNG } from './default-reference.svg';
export { default as chargeScreenWallet } from './wallet.svg';
/** These are for brand-coloured grounds. */
export { default as newServiceFooterPNG } from './new-service-footer.svg';
export { default as newServicePNG } from './new-service.svg';
export { default as reportMoneyIconPNG } from './report-money.svg';
export { default as winMorePNG } from './win-more.svg';
