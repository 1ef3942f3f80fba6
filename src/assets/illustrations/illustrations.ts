/**
 * The application's drawings, by name. Draw them with `Picture`, which knows vector files on every phone.
 *
 * All look alike: 160 x 160, a pale disc (#e6f4ff, radius 76) with one object on it, flat and without outlines, round
 * ends and corners. The object is #0277d9, its darker parts #015499, its papers and marks #ffffff, #cce8ff or #aad1f2;
 * one small part is yellow, #fcd40a.
 */
/** White, for brand-coloured grounds. */
export { default as arrowLeftPNG } from './arrow-left.svg';
export { default as brokenLink3DPng } from './broken-link.svg';
export { default as bulbOnPNG } from './bulb-on.svg';
export { default as card3DPng } from './card.svg';
export { default as cashMachinePNG } from './cash-machine.svg';
export { default as check3DPng } from './check.svg';
export { default as chevronDownPrimaryPNG } from './chevron-down.svg';
export { default as chevronRightPrimaryPNG } from './chevron-right.svg';
export { default as chevronUpPrimaryPNG } from './chevron-up.svg';
export { default as clock3DPng } from './clock.svg';
export { default as emptySearchPNG } from './empty-search.svg';
export { default as handshakePNG } from './handshake.svg';
export { default as maintenancePNG } from './maintenance.svg';
export { default as message3DPng } from './message.svg';
export { default as noNetworkPNG } from './no-network.svg';
export { default as notificationCheckImage } from './notice-check.svg';
export { default as notificationErrorImage } from './notice-error.svg';
export { default as notificationWarningImage } from './notice-warning.svg';
export { default as placePNG } from './place.svg';
export { default as productAlt3DPng } from './product-alt.svg';
export { default as receiptPNG } from './receipt.svg';
export { default as shopPNG } from './shop.svg';
export { default as update3DPng } from './update.svg';
export { default as userCirclePNG } from './user-circle.svg';
