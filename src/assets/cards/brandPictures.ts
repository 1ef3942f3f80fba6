import AMEX from './amex.svg';
import MASTERCARD from './mastercard.svg';
import VISA from './visa.svg';

/** A small card that spells its brand, 60 wide to 40 high. */
export const brandPictures = { AMEX, MASTERCARD, VISA };
