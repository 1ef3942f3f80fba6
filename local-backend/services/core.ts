import { Hono } from 'hono';
import type { AccessCodeCheck, AccessCodeRequest } from '../../src/domain/session/accessCode';
import { newAccount, type Account } from '../../samples/accounts';
import { refusal } from '../refusal';
import { spentTokens } from '../signedIn';
import { claimsOf, token, tokenPair, type Claims } from '../tokens';
import { part, type World } from '../World';

const MINUTE = 60 * 1000;

/** The codes that were sent and not used yet, by the ten digits of the phone number. A test may let one expire. */
export const sentCodes = part(() => new Map<string, { code: string; expiresAt: number }>());

const tenDigits = (phoneNumber: string) => phoneNumber.replace(/\D/g, '').slice(-10);

/** Sign-in by a one-time code, and the session. */
export function core(world: World) {
  const app = new Hono();
  const codes = sentCodes(world);

  const bearer = (header: string | undefined, use?: Claims['use']) => {
    const claims = claimsOf(header);
    if (!claims || claims.use !== use || (claims.exp ?? 0) * 1000 < world.now().getTime()) {
      throw refusal(401, 'INVALID_TOKEN', 'The token is no longer valid');
    }
    return claims;
  };
  const pairOf = (account: Account) => tokenPair(account, world.now());

  app.post('/v3/shopkeepers/auth/access-requests', async (context) => {
    const { phoneNumber, notificationChannel } = await context.req.json<AccessCodeRequest>();
    const digits = tenDigits(phoneNumber);
    if (digits.length !== 10) return context.json({ message: ['phoneNumber must be a valid phone number'] }, 400);
    const code = world.accountByPhone(digits)?.accessCode ?? '1234';
    codes.set(digits, { code, expiresAt: world.now().getTime() + 10 * MINUTE });
    console.log(`Code for ${digits} by ${notificationChannel}: ${code}`);
    return context.json({}, 201);
  });

  app.post('/v3/shopkeepers/auth/access-verifications', async (context) => {
    const { phoneNumber, accessCode } = await context.req.json<AccessCodeCheck>();
    const digits = tenDigits(phoneNumber);
    const sent = codes.get(digits);
    if (sent?.code !== accessCode) throw refusal(404, 'ACCESS_CODE_NOT_FOUND', 'Access code not found');
    if (sent.expiresAt <= world.now().getTime()) throw refusal(400, 'EXPIRED_ACCESS_CODE', 'Access code expired');
    codes.delete(digits);
    const account = world.accountByPhone(digits);
    const claims = {
      sub: account?.id ?? crypto.randomUUID(),
      role: account ? 'LOGIN_ALLOWED' : 'REGISTER_ALLOWED',
      phoneNumber: digits,
      use: 'verification',
    };
    return context.json({ accessToken: token(claims, world.now(), 1) }, 201);
  });

  app.post('/v2/shopkeepers/auth/login', (context) => {
    const { phoneNumber } = bearer(context.req.header('Authorization'), 'verification');
    const account = world.accountByPhone(phoneNumber!);
    if (!account) throw refusal(404, 'SHOPKEEPER_NOT_FOUND', 'Shopkeeper not found');
    if (account.disabled) throw refusal(403, 'SHOPKEEPER_DISABLED', 'Shopkeeper disabled');
    return context.json(pairOf(account), 201);
  });

  app.post('/v2/shopkeepers/auth/register', async (context) => {
    const { id } = await context.req.json<{ id: string }>();
    const known = world.accountById(id);
    if (known) {
      const { sub } = bearer(context.req.header('Authorization'));
      if (sub !== id) throw refusal(403, 'FORBIDDEN', 'This is the account of somebody else');
      return context.json(pairOf(known), 201);
    }
    const { phoneNumber } = bearer(context.req.header('Authorization'), 'verification');
    const account = newAccount(id, phoneNumber!, world.now());
    world.accounts.push(account);
    return context.json(pairOf(account), 201);
  });

  app.post('/v1/auth/refresh', (context) => {
    const { sub, jti, replaces } = bearer(context.req.header('Authorization'), 'refresh');
    const account = world.accountById(sub!);
    if (!account || account.disabled || spentTokens(world).has(jti!)) {
      throw refusal(401, 'INVALID_TOKEN', 'The token is no longer valid');
    }
    if (replaces) spentTokens(world).add(replaces);
    return context.json(tokenPair(account, world.now(), { replaces: jti }), 201);
  });

  return app;
}
