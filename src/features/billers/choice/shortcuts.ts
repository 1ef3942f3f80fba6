import type { UtilitySubcategoryType } from '@/domain/sales/vocabulary';

/** Names exactly as the catalogue of billers spells them. */
export const TopUpBillerType = {
  VIRGIN_MOBILE: 'Virgin Mobile',
  TELCEL: 'Telcel',
  MOVISTAR: 'Movistar',
  ATT_IUSACELL: 'AT&T / IUSACELL',
  FREEDOMPOP: 'FreedomPop',
  BAIT: 'Bait',
} as const;

export const GiftCardBillerType = {
  CINEPOLIS: 'Cinépolis',
  NETFLIX: 'Netflix',
  AZULCREMA: 'Azulcrema',
  BLIM: 'Blim',
  NINTENDO: 'Nintendo',
  XBOX: 'Xbox',
  AMAZON: 'Amazon',
  UBER: 'Uber',
  PLAYSTATION: 'Playstation',
  SPOTIFY: 'Spotify',
  PARAMOUNT: 'Paramount',
} as const;

export const UTILITY_SHORTCUTS: UtilitySubcategoryType[] = [
  'WATER',
  'PHONE_POST_PAYMENT',
  'GAS',
  'GOVERNMENTAL',
  'INTERNET_AND_TV',
  'ELECTRICITY',
  'TOLL',
  'SELLS_BY_CATALOG',
];
export const TOP_UP_SHORTCUTS: string[] = Object.values(TopUpBillerType);
export const GIFT_CARD_SHORTCUTS: string[] = [
  GiftCardBillerType.XBOX,
  GiftCardBillerType.PLAYSTATION,
  GiftCardBillerType.NINTENDO,
  GiftCardBillerType.NETFLIX,
  GiftCardBillerType.PARAMOUNT,
  GiftCardBillerType.SPOTIFY,
];
