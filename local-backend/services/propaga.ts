import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import {
  createGetPropagaPaymentAuthenticationIdForOTPValidation,
  DAYS_TO_PAY,
  interestsOn,
  SMALLEST_PURCHASE,
} from '../../samples/financing';
import { dateToReadFormat } from '../../src/domain/dates';
import type {
  AmountClient,
  TransactionSimulation,
  TransactionSimulationRequest,
} from '../../src/domain/financing/propaga';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import type { World } from '../World';
import { accountAtLender, credits, decide, ownShop } from './credits';

const DAY = 24 * 60 * 60_000;

/** The lender Propaga. The code that it sends is the account's own. */
export function propaga(world: World) {
  const app = new Hono();

  const creditOf = (context: Context) => {
    const credit = accountAtLender(world, ownShop(context, world));
    if (credit.lender !== 'PROPAGA') throw refusal(404, undefined, 'Client not found');
    return credit;
  };
  const applicant = (context: Context) => {
    const account = signedIn(context, world);
    const credit = credits(world, account);
    if (context.req.param('propagaUserId') !== credit.userId) throw refusal(404, undefined, 'Client not found');
    return { account, credit };
  };

  app.get('/users/:netsuiteId/info', (context) => {
    const { name, fatherLastName, motherLastName, birthDate } = ownShop(context, world);
    return context.json({
      firstName: name,
      lastName: `${fatherLastName} ${motherLastName}`,
      birthDate: birthDate.slice(0, 10),
    });
  });
  app.get('/get-amount-client/:netsuiteId', (context) => {
    const credit = creditOf(context);
    const answer: AmountClient = {
      cornerStoreId: credit.cornerStoreId,
      creditLimitAvailable: credit.creditAvailable / 100,
      status: credit.isApproved ? 'approved' : 'pre-approved',
      userId: credit.userId,
    };
    return context.json(answer);
  });
  app.post('/transaction-simulation', async (context) => {
    const credit = accountAtLender(world, signedIn(context, world));
    const { cornerStoreId, totalAmount } = await context.req.json<TransactionSimulationRequest>();
    if (cornerStoreId !== credit.cornerStoreId) throw refusal(404, undefined, 'Corner store not found');
    const amount = Math.round(totalAmount * 100);
    const interests = interestsOn(amount);
    const paymentDate = new Date(world.now().getTime() + DAYS_TO_PAY * DAY);
    const answer: TransactionSimulation = {
      totalAmountWithInterests: ((amount + interests) / 100).toFixed(2),
      interests: (interests / 100).toFixed(2),
      minimalCreditLimit: SMALLEST_PURCHASE,
      paymentDate: paymentDate.toISOString(),
      paymentDateString: dateToReadFormat(paymentDate),
      daysToPayment: DAYS_TO_PAY,
      cornerStoreId,
      purchaseApproved: decide(credit, amount),
    };
    return context.json(answer);
  });

  app.post('/account/:propagaUserId/verification', (context) => {
    const { credit } = applicant(context);
    credit.verificationId = randomUUID();
    return context.json({ verificationId: credit.verificationId }, 201);
  });
  app.put('/account/:propagaUserId/verification/:verificationId', async (context) => {
    const { account, credit } = applicant(context);
    const { code } = await context.req.json<{ code: string }>();
    const { verificationId } = credit;
    if (context.req.param('verificationId') !== verificationId || code !== account.accessCode) {
      throw refusal(400, 'ACCESS_CODE_NOT_FOUND', 'Wrong code');
    }
    credit.isApproved = true;
    return context.json({ verificationId, verificationStatus: 'approved' });
  });

  app.get('/request-otp/:netsuiteId', (context) => {
    creditOf(context);
    const authenticationId = randomUUID();
    credits(world, signedIn(context, world)).authenticationId = authenticationId;
    return context.json({ ...createGetPropagaPaymentAuthenticationIdForOTPValidation(), authenticationId });
  });
  app.get('/transaction/netsuite/:netsuiteId', (context) => {
    const { inState, summary } = creditOf(context);
    const { state = '' } = context.req.query();
    const [skip, limit] = [Number(context.req.query('skip') ?? 0), Number(context.req.query('limit') ?? 10)];
    const transactions = inState(state).slice(skip, skip + limit);
    return context.json({ transactions, summary: summary(state), limit, skip });
  });
  return app;
}
