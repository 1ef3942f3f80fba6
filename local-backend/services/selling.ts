import { Hono, type Context } from 'hono';
import { parseAmount } from '../../src/domain/numbers';
import type {
  ProductTransactionRequest,
  ServiceTransactionFailure,
  ServiceTransactionRequest,
} from '../../src/domain/sales/transactions';
import type { TransactionDetailStatus } from '../../src/domain/sales/vocabulary';
import type { Sale } from '../../samples/sales';
import { postTerminaChargeLimitsResponse } from '../../samples/terminal';
import { refusal } from '../refusal';
import { findSale, findVariant, objection, salesOf } from '../sales';
import { signedIn } from '../signedIn';
import { part, type World } from '../World';

/** Card sales that a reader is working on. One that was cancelled keeps the reason. */
const inFlight = part(() => new Map<string, { cancelledBy?: string }>());

/** The sales as they happen: for cash, and by card from its first moment. */
export function selling(world: World) {
  const app = new Hono();

  app.post('/v1/transactions/in-flight', async (context) => {
    signedIn(context, world);
    const { transactionId } = await context.req.json<{ transactionId: string }>();
    if (inFlight(world).has(transactionId))
      throw refusal(409, 'DUPLICATED_TRANSACTION_ID', 'Duplicated transaction id');
    inFlight(world).set(transactionId, {});
    return context.json({ transactionId }, 201);
  });

  app.post('/v1/transactions/in-flight/:transactionId/cancel', async (context) => {
    signedIn(context, world);
    const attempt = inFlight(world).get(context.req.param('transactionId'));
    if (!attempt) throw refusal(404, 'TRANSACTION_ORDER_NOT_FOUND', 'Nothing is in flight under this id');
    attempt.cancelledBy = (await context.req.json<{ reason: string }>()).reason;
    return context.json({}, 201);
  });

  app.post('/v1/billers/:billerId/variants/:variantId/cash-transactions', async (context) => {
    const shop = salesOf(world, signedIn(context, world).id);
    const { billerId, variantId } = context.req.param();
    const { transactionId, originalAmount, amountPaidByTheClient, clientIdentifier } =
      await context.req.json<Omit<ServiceTransactionRequest, 'billerID' | 'variantID'>>();
    const service = { billerId, variantId, reference: clientIdentifier };
    const refused = objection({ ...service, originalAmount, paid: amountPaidByTheClient });
    if (refused) throw refusal(400, ...refused);
    if (findSale(world, transactionId)) throw refusal(409, 'DUPLICATED_TRANSACTION_ID', 'Duplicated transaction id');
    if (originalAmount > shop.balance) throw refusal(400, 'LEDGER_HAS_INSUFFICIENT_BALANCE', 'Insufficient balance');
    // The shop keeps the commission, so that only the service itself is paid from the ledger.
    shop.balance = parseAmount(shop.balance - originalAmount);
    const commission = findVariant(billerId, variantId).variant!.posCommission;
    const sale: Sale = {
      transactionId,
      status: 'CLOSED',
      createdAt: world.now(),
      paymentMethod: 'CASH',
      originalAmount,
      commission,
      service,
    };
    shop.sales.unshift(sale);
    return context.json({ transactionId }, 201);
  });

  /** Keeps a card sale once, however often the phone sends it. */
  const saveCardSale = (
    context: Context,
    { transactionId, cardInfo, pragaAuthId, errorInfo }: ProductTransactionRequest | ServiceTransactionRequest,
    sale: Pick<Sale, 'originalAmount' | 'commission' | 'service'> & { status: TransactionDetailStatus },
  ) => {
    const known = findSale(world, transactionId);
    if (known) return known;
    const saved: Sale = {
      ...sale,
      transactionId,
      status: errorInfo ? 'REJECTED' : sale.status,
      createdAt: world.now(),
      paymentMethod: 'CARD',
      ...(cardInfo && { card: { ...cardInfo, pragaAuthId } }),
    };
    salesOf(world, signedIn(context, world).id).sales.unshift(saved);
    inFlight(world).delete(transactionId);
    return saved;
  };

  app.post('/v2/transactions/products', async (context) => {
    signedIn(context, world);
    const request = await context.req.json<ProductTransactionRequest>();
    const cents = Math.round(request.amountPaidByClient * 100);
    const { minimum, maximum } = postTerminaChargeLimitsResponse;
    if (!request.errorInfo && (cents < minimum || cents > maximum)) {
      return context.json(
        { code: 'AMOUNT_OUT_OF_CHARGE_LIMITS', message: 'No card charge has this amount', error: true },
        400,
      );
    }
    saveCardSale(context, request, { originalAmount: request.amountPaidByClient, commission: 0, status: 'CLOSED' });
    return context.json({ code: 'TRANSACTION_SAVED', message: '', error: false }, 201);
  });

  app.post('/v1/billers/:billerId/variants/:variantId/card-transactions', async (context) => {
    signedIn(context, world);
    const { billerId, variantId } = context.req.param();
    const request = await context.req.json<ServiceTransactionRequest>();
    const { originalAmount, amountPaidByTheClient: paid, transactionId } = request;
    const service = { billerId, variantId, reference: request.clientIdentifier };
    const refused = request.errorInfo ? undefined : objection({ ...service, originalAmount, paid });
    const commission = parseAmount(paid - originalAmount);
    const status = refused ? 'CANCELLED' : 'CLOSED';
    const sale = saveCardSale(context, request, { originalAmount, commission, service, status });
    const answer = {
      amountPaidByClient: paid,
      authId: transactionId.slice(-6).toUpperCase(),
      transactionStatus: sale.status,
      transactionId,
    };
    if (!refused) return context.json(answer, 201);
    const [code, message] = refused;
    const { pragaAuthId, pragaInvoice } = request;
    const failure: ServiceTransactionFailure = { ...answer, code, message, pragaAuthId, pragaInvoice };
    throw refusal(400, code, JSON.stringify(failure));
  });

  return app;
}
