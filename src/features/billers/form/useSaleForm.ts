import { useState } from 'react';
import type { Pesos } from '@/domain/money';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { isTopUp } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import type { BillerSaleParams } from '@/navigation/saleParams';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerVariant } from '../rules';
import { priceOf, validateCurrency } from './amounts';
import { NO_MESSAGES, validateClientIdentifier, validateField } from './references';

/** What is typed for a biller sale, and whether it may be charged. */
export function useSaleForm(variant: BillerVariantInfo, { category, referenceNumber = '' }: BillerSaleParams) {
  const { t } = useTranslation();
  const [reference, setReference] = useState(referenceNumber);
  const [repeated, setRepeated] = useState(referenceNumber);
  const [amountDisplay, setAmountDisplay] = useState('');
  const [isBillPaid, setIsBillPaid] = useState(false);
  const [errorMessages, setErrorMessages] = useState(() =>
    // A scanned code's field is never left, which is when a typed one is checked.
    referenceNumber ? validateField({ variant, reference: referenceNumber }, NO_MESSAGES, t) : NO_MESSAGES,
  );

  const isVariable = BillerVariant.hasVariableAmount(variant);
  const confirmation = BillerVariant.isPhoneNumber(variant) && isTopUp(category) ? repeated : undefined;
  const typed = { variant, reference, confirmation };
  const price = priceOf(variant, amountDisplay);

  function typeReference(text: string) {
    setReference(text);
    if (removeSpaces(text) === removeSpaces(reference)) return;
    setErrorMessages(NO_MESSAGES);
    if (!isVariable) return;
    // Nobody pays the former customer's amount.
    setAmountDisplay('');
    setIsBillPaid(false);
  }

  function typeConfirmation(text: string) {
    setErrorMessages(NO_MESSAGES);
    setRepeated(text);
  }

  function checkReference() {
    const messages = validateField(typed, errorMessages, t);
    setErrorMessages(messages);
    return !messages.clientIdentifier && !messages.repeatClientIdentifier;
  }

  function passesFinalChecks() {
    const fault = validateClientIdentifier(typed, t);
    if (fault) setErrorMessages({ ...errorMessages, ...fault });
    return !fault;
  }

  return {
    reference,
    confirmation,
    price,
    amountDisplay,
    setAmountDisplay,
    isBillPaid,
    errorMessages,
    setErrorMessages,
    canSubmit: reference !== '' && confirmation !== '' && price.isValid,
    typeReference,
    typeConfirmation,
    checkReference,
    passesFinalChecks,
    handleBillCheck: (billAmount: Pesos) => setIsBillPaid(billAmount === 0),
    validateFields: () => checkReference() && (!isVariable || validateCurrency(amountDisplay)),
  };
}
