import { PragaTPVEnvironment, type PragaConfiguration } from '@/domain/sales/cardReader';
import { PRAGA_TESTING_BUSINESS_ID } from './constants';
import { settings } from './settings';

export const isPragaQAEnvironment = () => settings.GETNET_ENVIRONMENT === PragaTPVEnvironment.QA;

/** What the card reader's kit is started with. The processor's test environment knows one merchant only. */
export const getPragaConfiguration = (businessId: number): PragaConfiguration => ({
  apiKey: settings.GETNET_API_KEY,
  encryptionKey: settings.GETNET_ENCRYPTION_KEY,
  userCode: settings.GETNET_USER_CODE,
  businessID: isPragaQAEnvironment() ? PRAGA_TESTING_BUSINESS_ID : businessId,
  environment: settings.GETNET_ENVIRONMENT,
});

/** The business id under which every biller sale is charged; nothing in a build without that account. */
export function billerBusinessId() {
  const account = settings.GETNET_PRAGA_ACCOUNT ?? '';
  return /^\d+$/.test(account) && Number(account) > 0 ? getPragaConfiguration(Number(account)).businessID : undefined;
}
