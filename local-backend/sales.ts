import { referenceEndings, sampleBillers, TOTAL_PLAY_BILL, TOTAL_PLAY_IDENTIFIER_WITH_BILL } from '../samples/billers';
import { FIXTURE_SHOPKEEPER } from '../samples/personas';
import { sampleSales, type Sale } from '../samples/sales';
import { parseAmount } from '../src/domain/numbers';
import { part, type World } from './World';

interface ShopSales {
  /** Pesos of the prepaid ledger, from which the services sold for cash are paid. */
  balance: number;
  /** The newest first. */
  sales: Sale[];
}

const shops = part(
  (world) =>
    new Map<string, ShopSales>([['rosa', { balance: FIXTURE_SHOPKEEPER.balance, sales: sampleSales(world.now()) }]]),
);

/** What a shop sold, by its owner's account. */
export function salesOf(world: World, accountId: string): ShopSales {
  const known = shops(world).get(accountId) ?? { balance: 0, sales: [] };
  shops(world).set(accountId, known);
  return known;
}

export const findSale = (world: World, transactionId: string) =>
  [...shops(world).values()].flatMap(({ sales }) => sales).find((sale) => sale.transactionId === transactionId);

export const findVariant = (billerId: string, variantId: string) => {
  const biller = sampleBillers.find(({ id }) => id === billerId);
  return { biller, variant: biller?.variants.find(({ id }) => id === variantId) };
};

type Service = NonNullable<Sale['service']>;

/** Pesos still owed on a bill; nothing when the biller cannot tell. */
export function owed(world: World, { billerId, variantId, reference }: Service): number | undefined {
  const { biller, variant } = findVariant(billerId, variantId);
  if (biller?.category !== 'UTILITY' || variant?.amount.type !== 'VARIABLE') return undefined;
  if (reference.endsWith(referenceEndings.silent)) return undefined;
  if (reference.endsWith(referenceEndings.paid)) return 0;
  const paid = [...shops(world).values()]
    .flatMap(({ sales }) => sales)
    .filter(({ service, status }) => status === 'CLOSED' && service?.reference === reference)
    .reduce((sum, { originalAmount }) => sum + originalAmount, 0);
  const bill =
    reference === TOTAL_PLAY_IDENTIFIER_WITH_BILL ? TOTAL_PLAY_BILL : 150 + Number(reference.slice(-2)) * 3.5;
  return parseAmount(Math.max(0, bill - paid));
}

/** Why a service cannot be sold so; nothing when it can. */
export function objection(
  sale: Service & { originalAmount: number; paid: number },
): [code: string, message: string] | undefined {
  const { biller, variant } = findVariant(sale.billerId, sale.variantId);
  if (!biller) return ['BILLER_NOT_FOUND', 'Biller not found'];
  if (!variant) return ['VARIANT_NOT_FOUND', 'Variant not found'];
  const { amount, clientIdentifier, posCommission } = variant;
  const { length } = sale.reference;
  if (length < clientIdentifier.min || length > clientIdentifier.max) {
    return ['BAD_CLIENT_IDENTIFIER_FORMAT', 'Bad client identifier format'];
  }
  const fits = {
    FIXED: () => amount.type === 'FIXED' && sale.originalAmount === amount.value,
    LIST: () => amount.type === 'LIST' && amount.amounts.includes(sale.originalAmount),
    VARIABLE: () => amount.type === 'VARIABLE' && sale.originalAmount > amount.min && sale.originalAmount < amount.max,
  };
  if (!fits[amount.type]()) return ['CAN_NOT_PAY_AMOUNT', 'The variant cannot be paid with this amount'];
  if (parseAmount(sale.originalAmount + posCommission) !== parseAmount(sale.paid)) {
    return ['TRANSACTION_CLOSED_BY_AMOUNTS_MISMATCH', 'The amounts do not match'];
  }
  if (sale.reference.endsWith(referenceEndings.refused)) {
    return ['INVALID_CLIENT_IDENTIFIER', `${biller.name} does not know this reference`];
  }
  return undefined;
}
