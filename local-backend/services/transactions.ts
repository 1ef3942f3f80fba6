import { Hono, type Context } from 'hono';
import { postTerminaChargeLimitsResponse } from '../../samples/terminal';
import type { TransactionEventHistory } from '../../src/domain/sales/transactions';
import { dateToDayMonthForTransactionList } from '../../src/domain/dates';
import { refusal } from '../refusal';
import { saleInFull, saleInList, totals } from '../saleRecords';
import { salesOf } from '../sales';
import { ownAccount, signedIn } from '../signedIn';
import { spreadsheet, SPREADSHEET } from '../spreadsheet';
import { part, type World } from '../World';

/** What the phones told of their card attempts, by the ids of these. */
export const histories = part(() => new Map<string, TransactionEventHistory['events'][]>());

export const receipts = part((): { transactionId: string; receiver: string }[] => []);

/** The day in Mexico City, whatever the clock of this computer. */
const dayOf = ({ createdAt }: { createdAt: Date }) =>
  dateToDayMonthForTransactionList(new Date(createdAt.toLocaleString('en-US', { timeZone: 'America/Mexico_City' })));

/** What the shops sold, and their ledgers. */
export function transactions(world: World) {
  const app = new Hono();

  const ownSale = (context: Context) => {
    const account = ownAccount(context, world);
    const sale = salesOf(world, account.id).sales.find(
      ({ transactionId }) => transactionId === context.req.param('transactionId'),
    );
    if (!sale) throw refusal(404, 'TRANSACTION_ORDER_NOT_FOUND', 'Transaction not found');
    return { account, sale };
  };
  const ofPeriod = (context: Context) => {
    const { startDate, endDate } = context.req.query();
    const [from, to] = [new Date(startDate ?? ''), new Date(endDate ?? '')];
    if (isNaN(from.getTime()) || isNaN(to.getTime())) throw refusal(400, 'BAD_REQUEST', 'A date is missing');
    return salesOf(world, ownAccount(context, world).id).sales.filter(
      ({ createdAt }) => from <= createdAt && createdAt <= to,
    );
  };

  app.get('/v1/ledgers/:userId', (context) =>
    context.json({ balance: salesOf(world, ownAccount(context, world).id).balance }),
  );

  app.get('/v1/transactions/limits', (context) => {
    signedIn(context, world);
    return context.json(postTerminaChargeLimitsResponse);
  });

  app.get('/v1/shopkeepers/:userId/transactions', (context) => {
    const sales = ofPeriod(context);
    const [offset, numberOfItems] = [Number(context.req.query('offset')), Number(context.req.query('numberOfItems'))];
    return context.json({
      offset,
      numberOfItems,
      total: sales.length,
      transactions: sales.slice(offset, offset + numberOfItems).map((sale, index) => {
        const newer = sales[offset + index - 1];
        const isFirstOfDay = !newer || dayOf(newer) !== dayOf(sale);
        return { ...saleInList(sale, world.now()), ...(isFirstOfDay && { parsedDate: dayOf(sale) }) };
      }),
      ...totals(sales, world.now()),
    });
  });

  app.get('/v1/shopkeepers/:userId/transactions_download', (context) => {
    const rows = ofPeriod(context)
      .map((sale) => saleInList(sale, world.now()))
      .map((sale) => [
        sale.createdAt,
        sale.title,
        sale.paymentInfo,
        sale.failed ? 'Cancelado' : 'Aplicado',
        sale.total,
        sale.commissions,
        sale.transactionId,
      ]);
    const titles = ['Fecha', 'Cobro', 'Forma de pago', 'Estado', 'Total', 'Comisión', 'Identificador'];
    return context.body(new Uint8Array(spreadsheet([titles, ...rows])), 200, { 'Content-Type': SPREADSHEET });
  });

  app.get('/v1/shopkeepers/:userId/transactions/:transactionId', (context) => {
    const { account, sale } = ownSale(context);
    return context.json(saleInFull(sale, account, world.now()));
  });

  app.post('/v1/shopkeepers/:userId/transactions/:transactionId/receipts', async (context) => {
    const { transactionId } = ownSale(context).sale;
    const { receiver } = await context.req.json<{ receiver: string }>();
    if (!/^(\d{10}|\S+@\S+\.\S+)$/.test(receiver.replaceAll(' ', ''))) {
      throw refusal(400, 'CAN_NOT_PARSE_NOTIFICATION_RECEIVER', 'The receiver is no phone number and no e-mail');
    }
    receipts(world).push({ transactionId, receiver });
    return context.json({}, 201);
  });

  app.post('/v1/shopkeepers/:userId/transactions/:transactionId/history', async (context) => {
    ownAccount(context, world);
    const id = context.req.param('transactionId');
    const { events } = await context.req.json<TransactionEventHistory>();
    histories(world).set(id, [...(histories(world).get(id) ?? []), events]);
    return context.json({ transactionId: id }, 201);
  });

  return app;
}
