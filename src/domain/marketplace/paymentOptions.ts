import { names } from '../names';

/** The ways to pay a basket, as the payments service names them. */
export const PaymentOptionName = names('APP_PAYMENT', 'ON_DELIVERY', 'DEFAULT', 'TOLVEK_CREDIT');
export type PaymentOptionName = keyof typeof PaymentOptionName;

/** The kind of payment that an order carries. */
export const PaymentOptionEnum = names('CARD', 'CASH', 'CREDIT');
export type PaymentOptionEnum = keyof typeof PaymentOptionEnum;

export const mapPaymentOptionName: Record<PaymentOptionName, string> = {
  APP_PAYMENT: '',
  ON_DELIVERY: 'Efectivo',
  DEFAULT: '',
  TOLVEK_CREDIT: 'Crédito Tolvek',
};

export const mapPaymentOption: Record<PaymentOptionName, PaymentOptionEnum> = {
  APP_PAYMENT: 'CASH',
  ON_DELIVERY: 'CASH',
  DEFAULT: 'CASH',
  TOLVEK_CREDIT: 'CREDIT',
};

/** What the lender says of a purchase on credit. */
export const PropagaCreditStatus = names('APPROVED', 'MINIM_CREDIT', 'NOT_PAYED', 'AMOUNT_IS_MAJOR');
export type PropagaCreditStatus = keyof typeof PropagaCreditStatus;
