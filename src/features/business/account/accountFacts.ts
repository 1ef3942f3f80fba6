/*
 * Turns stored account and terminal data into the strings that the account pages show. The
 * functions are pure: data and texts come in as arguments, and missing values are swapped for a
 * fallback text on the way out.
 */
import { dateToDayMonthYear, personalInformationDateToDayMonthYear } from '@/domain/dates';
import type { POSTerminalInformation } from '@/domain/sales/cardMerchant';
import type { PersonalInformationField, UserInformation } from '@/domain/session/UserInformation';
import type { Texts } from '@/texts/esMxLocale';

/**
 * Trims only to test: " Ana " comes back with its spaces, while "   ", null and undefined all give
 * the fallback.
 */
export const validateEmptyStringValues = (fallback: string, value: string | null = '') =>
  value?.trim() ? value : fallback;

/** By the day that is written, whatever time and zone follow it. Empty for what is no date. */
function birthDay(stored: string) {
  // The first ten characters of an ISO string are its date, so "1990-05-17T23:00:00-06:00" is read
  // as "1990-05-17", which JavaScript takes as midnight UTC. Unreadable text gives an Invalid
  // Date, whose time is NaN.
  const date = new Date(stored.slice(0, 10));
  return Number.isNaN(date.getTime()) ? '' : personalInformationDateToDayMonthYear(date);
}

/**
 * The profile is spread first so that the formatted birthDate replaces the stored one.
 */
export const personalValues = ({
  profile,
  email,
  phoneNumber,
}: UserInformation): Record<PersonalInformationField, string> => ({
  ...profile,
  birthDate: birthDay(profile.birthDate),
  email,
  phoneNumber,
});

/**
 * All of it is optional, so the rows can be built before the data has arrived.
 */
interface TerminalFacts {
  tpvInfo?: Partial<POSTerminalInformation>;
  isConnected?: boolean;
  user?: Partial<UserInformation>;
}

/** The rows of the terminal page, by its three parts. */
export function terminalRows({ tpvInfo, isConnected, user }: TerminalFacts, t: Texts) {
  const texts = t.myTolvekTerminal;
  const { notRegistered } = t.common;
  const row = (title: string, description: string) => ({ title, description });
  // Only a number counts as a moment; a missing date, or one held as a string, reads as "without
  // date".
  const day = (moment: unknown) =>
    typeof moment === 'number' ? dateToDayMonthYear(new Date(moment)) : t.common.withoutDate;
  return {
    device: [
      row(texts.linkedDevice, tpvInfo?.serialNumber || t.common.noAssociatedDevice),
      row(texts.state, isConnected ? t.chargeScreen.connected : t.chargeScreen.disconnected),
      row(texts.registerDate, day(tpvInfo?.registerDate)),
      row(texts.activationDate, day(tpvInfo?.activationDate)),
    ],
    deposit: [row(texts.clabeAccount, tpvInfo?.bankAccount || notRegistered)],
    tax: [
      row(texts.taxRegime, user?.taxRegimeId ?? notRegistered),
      row(texts.rfc, user?.rfc ?? notRegistered),
      row(texts.fiscalPostalCode, user?.postalCode ?? notRegistered),
      row(texts.declarationOfRealDestination, user?.checkRecipentResources ? t.common.accept : t.common.noAccepted),
    ],
  };
}
