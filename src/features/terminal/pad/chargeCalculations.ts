/** Percent: the commission on a card charge, and the tax on that commission. */
export const CONSTANTS_COMISSION = { comissionBase: 2.9, comissionIva: 16 };

export const chargeCalculations = () => ({
  /** Cents as text to pesos. */
  baseNumber: (cents: string) => parseInt(cents, 10) / 100,
  /** Not rounded: the rows are rounded only where they are written. */
  applyRate: (amount: number, rate: number) => (amount * rate) / 100,
});
