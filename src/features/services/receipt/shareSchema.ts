/*
 * Builds the yup rules for sharing a proof of payment by email, by phone or by both. Each field
 * reads the other through `parent`, so one filled field is enough.
 */
import { object, string } from 'yup';
import { isMexicanPhoneNumber, variedDigitsRegex } from '@/domain/phoneNumber';
import type { Texts } from '@/texts/esMxLocale';

/** A field that was never typed in has no value, and is not sent. */
export interface ShareValues {
  phone?: string;
  email?: string;
}

/**
 * With an email, 5555555555 passes as a phone, but 551234567 still fails, since the first phone
 * test ignores the email.
 */
export function getShareProofOfPaymentSchema(t: Texts) {
  const messages = t.finances.validations;
  return object({
    email: string()
      .typeError(messages.type)
      .trim()
      .email(messages.email)
      .test('required', messages.requiredAtLeastOne, (email, { parent }) => Boolean(email || parent.phone)),
    phone: string()
      .test('phone', messages.phone, (phone) => !phone || isMexicanPhoneNumber(phone))
      .test(
        'varied',
        messages.phone,
        (phone = '', { parent }) => Boolean(parent.email) || variedDigitsRegex.test(phone),
      )
      .test('required', messages.requiredAtLeastOne, (phone, { parent }) => Boolean(phone || parent.email)),
  });
}
