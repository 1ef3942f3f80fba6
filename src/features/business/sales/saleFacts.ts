import { dateToDayMonthHourForTransactionList, ISOStringToDate } from '@/domain/dates';
import { formatPrice, type Pesos } from '@/domain/money';
import { withoutCountryCode } from '@/domain/phoneNumber';
import type { CardInfo, TransactionDetailResponse, TransactionListItem } from '@/domain/sales/transactions';
import {
  isPhoneNumber,
  isServiceTransaction,
  isTransactionRejected,
  isTransactionCancelled,
  TransactionType,
} from '@/domain/sales/vocabulary';
import { parsePhoneNumber } from '@/domain/text';
import type { Texts } from '@/texts/esMxLocale';

export const NOTHING = '-';

/** A sale whose total did not come was not one of "$ 0.00". */
export const totalOf = ({ total }: { total?: Pesos }) => (total == null ? NOTHING : formatPrice(total));

/** How a sale stands in the list. */
export function standingOf(sale: TransactionListItem) {
  if (sale.failed) return 'cancelled';
  return isServiceTransaction(sale) && !sale.settlementHasBeenDone ? 'pending' : 'applied';
}

const phone = (number?: string) => (number ? parsePhoneNumber(withoutCountryCode(number)) : NOTHING);
const moment = (text?: string) => (text ? dateToDayMonthHourForTransactionList(ISOStringToDate(text)) : NOTHING);

/** The rows of a sale's page, down to the payment method. */
export function detailRows(sale: TransactionDetailResponse, pragaBusinessId: number | undefined, t: Texts) {
  const texts = t.transactionDetail;
  const { type, value } = sale.clientIdentifier ?? {};
  const customer = isPhoneNumber(type)
    ? { title: texts.phoneNumber, description: phone(value) }
    : { title: texts.reference, description: value || NOTHING };
  return [
    { title: texts.business, description: String(pragaBusinessId ?? NOTHING) },
    {
      title: isTransactionCancelled(sale.status) ? texts.authorizationID : texts.identifier,
      description: sale.pragaAuthId || NOTHING,
    },
    { title: texts.date, description: moment(sale.createdAt) },
    { title: texts.phoneNumber, description: phone(sale.shopOwner?.phoneNumber) },
    isServiceTransaction(sale) ? customer : { title: texts.reference, description: sale.transactionId },
  ];
}

const PLACEHOLDER_CARD: CardInfo = { cardType: 'UNKNOWN', cardBrand: 'AMEX', issuingBank: '', cardNumbers: '' };

export const shownCard = ({ status, cardInfo }: TransactionDetailResponse) =>
  isTransactionRejected(status) ? PLACEHOLDER_CARD : cardInfo;

/** Pesos; nothing where they are not known. */
export function commissionsOf(sale: TransactionDetailResponse) {
  if (isServiceTransaction(sale)) return sale.commissions ?? 0;
  const { transactionType, benefits, getnetDebt } = sale;
  const isKnown = transactionType === TransactionType.PRODUCT_TRANSACTION && benefits != null;
  return isKnown ? benefits + (getnetDebt ?? 0) : undefined;
}
