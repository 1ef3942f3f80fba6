import { object, string } from 'yup';
import type { ReferenceVerification } from '@/domain/services/payments';
import type { ReferenceRules, ServiceSale } from '@/domain/services/sale';
import { LengthType, ReferenceErrorCode, ReferenceErrorMessages } from '@/domain/services/vocabulary';
import type { Texts } from '@/texts/esMxLocale';

/** In characters. Where nobody says how long a reference is, it may have up to 30. */
export const lengthsOf = (given?: { min?: number; max?: number }) => ({ min: given?.min ?? 0, max: given?.max ?? 30 });

function boundsOf(conditions: ReferenceRules['referenceConditions']) {
  const length = conditions?.length;
  if (length?.type === LengthType.Range) return lengthsOf(length.params);
  if (length?.type !== LengthType.List || !length.params?.length) return lengthsOf();
  return { min: Math.min(...length.params), max: Math.max(...length.params) };
}

/** The field shows the last rule that it breaks: a wrong character is told before the reference is complete. */
export function getReferenceValidation(
  t: Texts,
  referenceConditions?: ReferenceRules['referenceConditions'],
  isReferenceAlphanumeric?: boolean,
) {
  const messages = t.serviceAndChargesReference.validations;
  const { min, max } = boundsOf(referenceConditions);
  return object({
    reference: string()
      .typeError(messages.validReference)
      .min(min, messages.min(min))
      .max(max, messages.max(max))
      .matches(
        isReferenceAlphanumeric ? /\w/ : /^\d+$/,
        isReferenceAlphanumeric ? messages.alphanumeric : messages.onlyNumber,
      )
      .required(t.finances.validations.required),
  });
}

const UNAVAILABLE = ReferenceErrorCode.DUZURIRER_BILLER_VERIFICATION_UNAVAILABLE;

/** The sale as the check leaves it; none for a reference that was refused. */
export function verifiedSale(sale: ServiceSale, answer: ReferenceVerification): ServiceSale | undefined {
  const amountToPay = answer.amountToPay ?? sale.amountToPay;
  if (answer.valid) {
    // Else it would stand at 0, and nothing could be paid.
    const isUnknown = answer.amountToPay == null && !sale.amountToPay;
    const variableAmount = answer.variableAmount ?? (isUnknown || (sale.variableAmount ?? !answer.amountToPay));
    return { ...sale, amountToPay, variableAmount };
  }
  const isUnchecked = answer.errorCode === UNAVAILABLE || answer.message === ReferenceErrorMessages[UNAVAILABLE];
  return isUnchecked ? { ...sale, amountToPay, variableAmount: true } : undefined;
}
