export { ADULT_AGE } from '@/domain/dates';
export { ZIP_CODE_LENGTH } from '@/domain/shopAddress';

/** Pesos of prepaid balance below which a cash sale first warns. */
export const MINIMUM_BALANCE = 500;

/** Milliseconds. A phone waits for ever on a connection that has gone silent, and with it the screen that reads. */
export const LONGEST_READ = 30_000;

/** Seconds before a delivery word may be sent again. */
export const RESENT_TIME = 30;

/** The card processor's business in its test environment. */
export const PRAGA_TESTING_BUSINESS_ID = 15330;

/** Where a map stands when neither the phone nor the shop gives a position. */
export const DEFAULT_LOCATION = { latitude: 25.686778, longitude: -100.312272 };

export const TPV_COMMISSION = '3.6%';
export const GET_YOUR_MONEY_TPV_TIME = '24 horas*';
