import { Hono } from 'hono';
import {
  createCheckCreditStatusMockResponse,
  createGetShopkeeperHasApprovedCreditsMockResponse,
} from '../../samples/financing';
import type { CreditStatus } from '../../src/domain/financing/creditStatus';
import { signedIn } from '../signedIn';
import type { World } from '../World';
import { accountAtLender, credits } from './credits';

const DAY = 24 * 60 * 60_000;

/** Credit status. */
export function finances(world: World) {
  const app = new Hono();
  app.get('/v1/customers/credit-limit', (context) =>
    context.json({ creditLimit: credits(world, signedIn(context, world)).creditLimit }),
  );
  app.get('/v1/customers/credit-status', (context) => {
    const account = signedIn(context, world);
    const { lender, ...credit } = accountAtLender(world, account);
    const netsuiteId = account.shop?.netsuiteId ?? '';
    const now = world.now().getTime();
    const status: CreditStatus = {
      id: credit.cornerStoreId,
      customerId: account.id,
      netsuiteId,
      authorizationDate: new Date(now - DAY).toISOString(),
      authorizationExpirationDate: new Date(now + 30 * DAY).toISOString(),
      // An approved credit is no longer an offer.
      preAuthorized: credit.isApproved ? undefined : lender,
      ...(lender === 'PROPAGA' && {
        propagaCreditData: {
          creditLimit: String(credit.creditLimit),
          creditLimitAvailable: String(credit.creditAvailable / 100),
          propagaUserId: credit.userId,
          propagaCornerStoreId: credit.cornerStoreId,
        },
        userSegmentation: {
          ...createCheckCreditStatusMockResponse().userSegmentation!,
          netsuiteId,
          assignedSegmentation: credit.group ?? 'B',
        },
      }),
      ...(lender === 'GIRO' && { giroCreditData: { creditLimitProvider: credit.creditLimit } }),
    };
    return context.json(status);
  });
  app.post('/credit-request/propaga', (context) => {
    signedIn(context, world);
    return context.json({}, 201);
  });
  app.get('/credit/menu-options', (context) =>
    context.json(
      createGetShopkeeperHasApprovedCreditsMockResponse(credits(world, signedIn(context, world)).isApproved),
    ),
  );
  return app;
}
