import type { TransactionDetailResponse, TransactionListItem } from '../src/domain/sales/transactions';
import { parseAmount } from '../src/domain/numbers';
import type { Account } from '../samples/accounts';
import type { Sale } from '../samples/sales';
import { findVariant } from './sales';

const DAY = 24 * 60 * 60 * 1000;
/** Of a card sale of the shop's own goods, with VAT. */
const CARD_FEE = 0.036 * 1.16;

const titles = { UTILITY: 'Pago de', TOP_UP: 'Recarga de', GIFT_CARD: 'Venta de', PRODUCT: 'Venta de' };

const failed = ({ status }: Sale) => status === 'CANCELLED' || status === 'REJECTED';

/** What the list and the detail of a sale both tell. */
function summary(sale: Sale, now: Date) {
  const { transactionId, paymentMethod, originalAmount, commission, createdAt, service } = sale;
  const { biller, variant } = findVariant(service?.billerId ?? '', service?.variantId ?? '');
  const isSettled = sale.status === 'CLOSED' && now.getTime() - createdAt.getTime() > DAY;
  const total = parseAmount(originalAmount + commission);
  const benefits = failed(sale) ? 0 : service ? commission : -parseAmount(total * CARD_FEE);
  return {
    isSettled,
    // What is left for the shop: its goods less the card's cost, or the commission of a service.
    shopkeeperDebt: failed(sale) ? 0 : parseAmount(service ? benefits : total + benefits),
    fields: {
      transactionId,
      transactionType: service ? ('SERVICE_TRANSACTION' as const) : ('PRODUCT_TRANSACTION' as const),
      title: biller ? `${titles[biller.category]} ${biller.name}` : 'Venta de Productos',
      createdAt: createdAt.toISOString(),
      total,
      originalAmount,
      commissions: commission,
      benefits,
      paymentMethod,
      authId: failed(sale) ? '' : transactionId.slice(-6).toUpperCase(),
      ...(biller &&
        variant && {
          category: biller.category,
          subcategory: biller.subcategory,
          clientIdentifier: { value: service!.reference, type: variant.clientIdentifier.type },
        }),
    },
  };
}

export function saleInList(sale: Sale, now: Date): TransactionListItem {
  const { fields, isSettled } = summary(sale, now);
  return {
    ...fields,
    paymentInfo: sale.card ? `${sale.card.cardBrand} ${sale.card.cardNumbers.slice(-4)}` : sale.paymentMethod,
    failed: failed(sale),
    ...(sale.service && { settlementHasBeenDone: isSettled }),
  };
}

export function saleInFull(sale: Sale, account: Account, now: Date): TransactionDetailResponse {
  const { fields, isSettled, shopkeeperDebt } = summary(sale, now);
  const { pragaAuthId, ...cardInfo } = sale.card ?? {};
  const fee = sale.card && !failed(sale) ? parseAmount(fields.total * CARD_FEE) : 0;
  return {
    ...fields,
    status: sale.status,
    ...(sale.card && { pragaAuthId, cardInfo: cardInfo as TransactionDetailResponse['cardInfo'] }),
    ...(sale.service && { arcusHasPaidUs: isSettled }),
    shopkeeperId: account.id,
    shopOwner: {
      email: account.email,
      name: `${account.name} ${account.fatherLastName}`,
      phoneNumber: `+52${account.phoneNumber}`,
    },
    shopAddress: account.shop!.address,
    shopOwnerHasBeenPaid: isSettled,
    shopkeeperDebt,
    cardDebt: fee,
    getnetDebt: 0,
  };
}

/** Of those that did not fail. */
export function totals(sales: Sale[], now: Date) {
  const kept = sales.filter((sale) => !failed(sale)).map((sale) => summary(sale, now));
  const sum = (amounts: number[]) => parseAmount(amounts.reduce((all, amount) => all + amount, 0));
  return {
    totalSales: sum(kept.map(({ fields }) => fields.total)),
    totalCommissions: sum(kept.map(({ fields }) => fields.commissions)),
    totalBenefits: sum(kept.map(({ fields }) => fields.benefits)),
    totalShopkeeperDebt: sum(kept.map(({ shopkeeperDebt }) => shopkeeperDebt)),
  };
}
