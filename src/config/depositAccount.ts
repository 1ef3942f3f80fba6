import { settings } from './settings';

/** Where shop keepers deposit the money of their prepaid balance. */
export const DEPOSIT_ACCOUNT = {
  /** 18 digits as they are shown, in groups of four. */
  clabe: settings.DEPOSIT_ACCOUNT_CLABE ?? '',
  /** The legal name of the company that holds it. */
  holder: settings.DEPOSIT_ACCOUNT_HOLDER ?? '',
  bank: settings.DEPOSIT_ACCOUNT_BANK ?? '',
};
