/** The product's logo with its name. Draw it with `Picture`, fitted whole; it is 125 wide to 32 high. */
export { default as tolvekLogoBluePNG } from './logo.svg';
/** For brand-coloured grounds. */
export { default as tolvekLogoWithName } from './logo-negative.svg';
/** The application's icon without its ground: for brand-coloured grounds. */
export { default as favicon } from './favicon.svg';
/** The same, as the result pages call it. */
export { default as namedLogoPNG } from './logo-negative.svg';
/** The lender's name in white, 122 wide to 32 high. */
export { default as propagaLogo } from './propaga.svg';
/** The same for light grounds. */
export { default as propagaLogoDark } from './propaga-dark.svg';
