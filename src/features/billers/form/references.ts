import type { BillerVariantInfo } from '@/domain/sales/billers';
import { isPhoneNumber } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import type { Texts } from '@/texts/esMxLocale';
import { BillerVariant } from '../rules';

export interface ErrorMessages {
  clientIdentifier: string;
  repeatClientIdentifier: string;
}

export const NO_MESSAGES: ErrorMessages = { clientIdentifier: '', repeatClientIdentifier: '' };

interface TypedReference {
  variant: BillerVariantInfo;
  reference: string;
  /** The number a second time: only a phone top-up has it. */
  confirmation?: string;
}

const isLengthWrong = (text: string, variant: BillerVariantInfo) =>
  BillerVariant.isClientIdentifierLengthWrong(removeSpaces(text), variant);
const differ = ({ reference, confirmation }: TypedReference) =>
  confirmation !== undefined && removeSpaces(confirmation) !== removeSpaces(reference);

/** The messages of both fields after their check; it has passed when there are none. */
export function validateField(typed: TypedReference, shown: ErrorMessages, t: Texts): ErrorMessages {
  const { variant, reference, confirmation } = typed;
  const { type } = variant.clientIdentifier;
  const wrong = isPhoneNumber(type) ? t.errors.PHONENUMBER_MUST_BE_A_VALID_PHONE_NUMBER : t.payBiller.error[type];
  const message = differ(typed) ? t.common.noMatchPhoneNumber : isLengthWrong(reference, variant) && wrong;
  // What the biller said against a reference of the right length stays.
  if (!message) return shown;
  return { clientIdentifier: message, repeatClientIdentifier: confirmation === undefined ? '' : message };
}

/** The last look before money moves: what is wrong, if anything. */
export function validateClientIdentifier(typed: TypedReference, t: Texts): Partial<ErrorMessages> | undefined {
  const { variant, reference } = typed;
  if (isLengthWrong(reference, variant)) return { clientIdentifier: t.payBiller.error[variant.clientIdentifier.type] };
  return differ(typed) ? { repeatClientIdentifier: t.payBiller.error.repeatPhoneNumber } : undefined;
}
