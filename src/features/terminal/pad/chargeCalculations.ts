import type { Pesos } from '@/domain/money';

/** Percent: the commission on a card charge, and the tax on that commission. */
export const CONSTANTS_COMISSION = { comissionBase: 2.9, comissionIva: 16 };

export const chargeCalculations = () => ({
  /** From cents as text. */
  baseNumber: (cents: string): Pesos => parseInt(cents, 10) / 100,
  /** Not rounded: the rows are rounded only where they are written. */
  applyRate: (amount: Pesos, rate: number): Pesos => (amount * rate) / 100,
});
