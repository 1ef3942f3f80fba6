import { randomUUID } from 'node:crypto';
import { referenceEnding } from '../../samples/services';
import { dateToDayMonthYear } from '../../src/domain/dates';
import { parseAmount } from '../../src/domain/numbers';
import type { ServicePaymentRegistration } from '../../src/domain/services/account';
import type { BillerService } from '../../src/domain/services/billers';
import type { BankDeposit } from '../../src/domain/services/deposits';
import type { Month, PaymentMovement, PaymentMovementsDto } from '../../src/domain/services/movements';
import type { PaymentTransactionResult } from '../../src/domain/services/payments';
import { PaymentCategory, type OnboardingStatus } from '../../src/domain/services/vocabulary';
import { refusal } from '../refusal';

const MINUTE = 60_000;

type Payment = PaymentMovement & { variantId: number };

const inMexico = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/Mexico_City' });

/** "2023-03-29" */
export const dayInMexico = (date: string) => inMexico.format(new Date(date));

const monthsSinceZero = ({ month, year }: Month) => year * 12 + month;

/** The prepaid account of one shop, in pesos. */
export class ServiceAccount {
  status: OnboardingStatus = 'NOT_STARTED';
  registration?: ServicePaymentRegistration;
  deposits: BankDeposit[] = [];
  private readonly payments: Payment[] = [];

  constructor(public balance = 0) {}

  pay(offer: BillerService, reference: string, amount: number, now: Date): PaymentTransactionResult {
    const { biller, condition, variant } = offer;
    const { amount: comissionAmount, shopkeeperCommision: gain } = condition.commission;
    const total = parseAmount(amount + comissionAmount);
    if (!(amount > 0)) throw refusal(400, 'INVALID_AMOUNT', 'Invalid amount');
    if (total > this.balance) throw refusal(400, 'LEDGER_HAS_INSUFFICIENT_BALANCE', 'Insufficient balance');

    const idTransaction = randomUUID();
    if (this.hasJustPaid(variant.variantId, reference, amount, now)) {
      const message = 'El pago ya se había realizado';
      return { state: 'DUPLICATED', success: false, idTransaction, duzurirerAuthorization: '', message };
    }

    const state = reference.endsWith(referenceEnding.failed)
      ? 'FAILED'
      : reference.endsWith(referenceEnding.pending)
        ? 'PENDING'
        : 'SUCCESSFUL';
    const initialBalance = this.balance;
    if (state !== 'FAILED') this.balance = parseAmount(this.balance - total);
    const payment: Payment = {
      idTransaction,
      variantId: variant.variantId,
      amount,
      comissionAmount,
      profit: parseAmount(gain.type === 'FIXED' ? gain.amount : (variant.amount * gain.amount) / 100),
      profitDetails: `${gain.type === 'FIXED' ? 'Fixed' : 'Percent'}: ${gain.amount}`,
      biller: biller.name,
      variant: variant.name,
      reference,
      category: biller.category === 'TOP_UP' ? PaymentCategory.AirTime : PaymentCategory.Services,
      state,
      success: state === 'SUCCESSFUL',
      message: state === 'FAILED' ? 'El proveedor rechazó el pago' : '',
      date: now.toISOString(),
      isTelecomPrepaid: biller.category === 'TOP_UP',
      initialBalance,
      finalBalance: this.balance,
      logo: biller.logo ?? '',
      authorizationId: state === 'SUCCESSFUL' ? idTransaction.slice(0, 8) : '',
      legend: variant.legend,
      pin:
        biller.category === 'ENTERTAINMENT_AND_SALES' && state === 'SUCCESSFUL'
          ? randomUUID().slice(-12).toUpperCase()
          : undefined,
    };
    this.payments.unshift(payment);
    const { success, message, pin, authorizationId } = payment;
    const answered = reference.endsWith(referenceEnding.celebrated) ? 'SUCCESS' : state;
    return { state: answered, success, idTransaction, duzurirerAuthorization: authorizationId, message, pin };
  }

  private hasJustPaid = (variantId: number, reference: string, amount: number, now: Date) =>
    reference !== '' &&
    this.payments.some(
      (one) =>
        one.state !== 'FAILED' &&
        one.variantId === variantId &&
        one.reference === reference &&
        one.amount === amount &&
        now.getTime() - Date.parse(one.date) < 10 * MINUTE,
    );

  hasPaid = (idTransaction: string) => this.payments.some((payment) => payment.idTransaction === idTransaction);

  /** What was paid, by month and day, the newest first. */
  movements(asked: { from?: Month; to?: Month; search: string }, now: Date): PaymentMovementsDto {
    const [year, month] = dayInMexico(now.toISOString()).split('-').map(Number) as [number, number];
    const from = asked.from ?? { month: 1, year: 2000 };
    const to = asked.to ?? { month, year };
    const answer: PaymentMovementsDto = { from, to, totalProfit: 0, months: [] };

    for (const payment of this.payments.map((one) => settled(one, now))) {
      const [year, month, day] = dayInMexico(payment.date).split('-').map(Number) as [number, number, number];
      const place = monthsSinceZero({ month, year });
      if (place < monthsSinceZero(from) || place > monthsSinceZero(to) || !matches(payment, asked.search)) continue;

      const ofMonth = lastOr(answer.months, (last) => last.month.month === month && last.month.year === year, {
        month: { month, year },
        monthProfit: 0,
        days: [],
      });
      const ofDay = lastOr(ofMonth.days, (last) => last.day === day, { day, dayProfit: 0, list: [] });
      ofDay.list.push(payment);
      if (!payment.success) continue;
      ofDay.dayProfit = parseAmount(ofDay.dayProfit + payment.profit);
      ofMonth.monthProfit = parseAmount(ofMonth.monthProfit + payment.profit);
      answer.totalProfit = parseAmount(answer.totalProfit + payment.profit);
    }
    return answer;
  }
}

/** A pending payment has gone through after two minutes. */
const settled = (payment: Payment, now: Date): Payment =>
  payment.state === 'PENDING' && now.getTime() - Date.parse(payment.date) >= 2 * MINUTE
    ? { ...payment, state: 'SUCCESSFUL', success: true, authorizationId: payment.idTransaction.slice(0, 8) }
    : payment;

const matches = ({ biller, variant, reference, date }: Payment, search: string) =>
  [biller, variant, reference, dateToDayMonthYear(new Date(date))].some((text) =>
    text.toLowerCase().includes(search.toLowerCase()),
  );

/** The last of a list when it fits, or a new last one. */
function lastOr<T>(list: T[], fits: (last: T) => boolean, next: T): T {
  const last = list.at(-1);
  if (last && fits(last)) return last;
  list.push(next);
  return next;
}
