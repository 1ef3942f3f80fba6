import { names } from '../names';

/** The ways to pay a basket, as the payments service names them. */
export const PaymentOptionName = names('APP_PAYMENT', 'ON_DELIVERY', 'DEFAULT', 'TOLVEK_CREDIT');
export type PaymentOptionName = keyof typeof PaymentOptionName;

/** The kind of payment that an order carries. */
export const PaymentOptionEnum = names('CARD', 'CASH', 'CREDIT');
export type PaymentOptionEnum = keyof typeof PaymentOptionEnum;

const options: Record<PaymentOptionName, { label: string; kind: PaymentOptionEnum }> = {
  APP_PAYMENT: { label: '', kind: 'CASH' },
  ON_DELIVERY: { label: 'Efectivo', kind: 'CASH' },
  DEFAULT: { label: '', kind: 'CASH' },
  TOLVEK_CREDIT: { label: 'Crédito Tolvek', kind: 'CREDIT' },
};

/** Empty for the options that no screen offers. */
export const mapPaymentOptionName = (option: PaymentOptionName) => options[option].label;
export const mapPaymentOption = (option: PaymentOptionName) => options[option].kind;

/** What the lender says of a purchase on credit. */
export const PropagaCreditStatus = names('APPROVED', 'MINIM_CREDIT', 'NOT_PAYED', 'AMOUNT_IS_MAJOR');
export type PropagaCreditStatus = keyof typeof PropagaCreditStatus;
