import type { CardInfo } from '../src/domain/sales/transactions';
import type { PaymentMethod, TransactionDetailStatus } from '../src/domain/sales/vocabulary';
import { sampleBillers } from './billers';

/** A sale as the transactions service remembers it. Amounts are pesos. */
export interface Sale {
  transactionId: string;
  status: TransactionDetailStatus;
  createdAt: Date;
  paymentMethod: PaymentMethod;
  /** Before the biller's commission. */
  originalAmount: number;
  /** The biller's commission, which the customer pays on top. */
  commission: number;
  /** What was sold, unless it was the shop's own goods. */
  service?: { billerId: string; variantId: string; reference: string };
  card?: CardInfo & { pragaAuthId: string };
}

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/** Midnight in Mexico City, whatever the clock of this computer. */
const startOfDay = (now: Date) => Math.floor((now.getTime() - 6 * HOUR) / DAY) * DAY + 6 * HOUR;

const TODAY = 14;
const A_DAY = 4;

/** Fourteen today, before that four a day during opening hours. */
function momentOf(index: number, now: Date) {
  const midnight = startOfDay(now);
  if (index < TODAY) return now.getTime() - ((now.getTime() - midnight) * (index + 1)) / (TODAY + 1);
  const earlier = index - TODAY;
  return midnight - Math.floor(earlier / A_DAY) * DAY - (3 + (earlier % A_DAY) * 3.4) * HOUR;
}

const digits = (seed: number, length: number) =>
  Array.from({ length }, (_, place) => (seed * 7 + place * place * 3 + 1) % 10).join('');

const cards: Pick<CardInfo, 'cardBrand' | 'cardType' | 'issuingBank'>[] = [
  { cardBrand: 'VISA', cardType: 'DEBIT', issuingBank: 'Banco Nogal' },
  { cardBrand: 'MASTERCARD', cardType: 'CARD', issuingBank: 'Banco Cenzontle' },
  { cardBrand: 'AMEX', cardType: 'CARD', issuingBank: 'Banco Nogal' },
];

function statusOf(index: number): TransactionDetailStatus {
  if (index === 2) return 'OPEN';
  if (index % 17 === 5) return 'CANCELLED';
  return index % 29 === 7 ? 'REJECTED' : 'CLOSED';
}

function saleOf(index: number, now: Date): Sale {
  const card = { ...cards[index % 3]!, cardNumbers: `************${digits(index, 4)}`, pragaAuthId: digits(index, 6) };
  const sale = {
    transactionId: `5a1e0000-0000-4000-8000-${String(index).padStart(12, '0')}`,
    status: statusOf(index),
    createdAt: new Date(momentOf(index, now)),
  };
  if (index % 3 === 0) {
    const originalAmount = (2000 + ((index * 7919) % 60000)) / 100;
    return { ...sale, paymentMethod: 'CARD', originalAmount, commission: 0, card };
  }
  const biller = sampleBillers[index % sampleBillers.length]!;
  const { id: variantId, amount, clientIdentifier, posCommission } = biller.variants[index % biller.variants.length]!;
  const service = { billerId: biller.id, variantId, reference: digits(index, clientIdentifier.max) };
  const originalAmount = {
    LIST: () => amount.type === 'LIST' && amount.amounts[index % amount.amounts.length]!,
    FIXED: () => amount.type === 'FIXED' && amount.value,
    VARIABLE: () => (6000 + ((index * 7919) % 80000)) / 100,
  }[amount.type]() as number;
  const paid = { ...sale, originalAmount, commission: posCommission, service };
  return index % 2 ? { ...paid, paymentMethod: 'CASH' } : { ...paid, paymentMethod: 'CARD', card };
}

/** What a busy shop sold over the last three months, the newest first: every kind of sale in every state. */
export const sampleSales = (now: Date, count = 400): Sale[] =>
  Array.from({ length: count }, (_, index) => saleOf(index, now));
