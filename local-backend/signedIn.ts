import type { Context, MiddlewareHandler } from 'hono';
import type { Account } from '../samples/accounts';
import { refusal } from './refusal';
import { claimsOf, type Claims } from './tokens';
import { part, type World } from './World';

/**
 * Refresh tokens that no longer count. An exchanged one does until its successor is used: the answer with the new pair
 * may have been lost on its way.
 */
export const spentTokens = part(() => new Set<string>());

const hasExpired = ({ exp = 0 }: Claims, world: World) => exp * 1000 < world.now().getTime();

/** For what is asked while registering: the verified phone number may have no account yet. */
export function verifiedOrSignedIn(context: Context, world: World) {
  const claims = claimsOf(context.req.header('Authorization'));
  if (claims?.use !== 'verification' || hasExpired(claims, world)) signedIn(context, world);
}

/** The account whose access token the request carries. An address that names an account belongs to that one alone. */
export function signedIn(context: Context, world: World): Account {
  const claims = claimsOf(context.req.header('Authorization'));
  const account = claims?.sub && world.accountById(claims.sub);
  if (!account || claims.use || hasExpired(claims, world)) {
    throw refusal(401, 'UNAUTHORIZED', 'Unauthorized');
  }
  if (![undefined, account.id].includes(context.req.param('userId'))) {
    throw refusal(403, 'FORBIDDEN', 'The account of somebody else');
  }
  if (claims.replaces) spentTokens(world).add(claims.replaces);
  return account;
}

/** The same, for an address that names the account: it must be the signed-in one. */
export function ownAccount(context: Context, world: World): Account {
  const account = signedIn(context, world);
  if (context.req.param('userId') !== account.id) throw refusal(403, 'FORBIDDEN', 'The account of somebody else');
  return account;
}

/** For services that answer nobody without a session. */
export const onlySignedIn =
  (world: World): MiddlewareHandler =>
  async (context, next) => {
    signedIn(context, world);
    await next();
  };
