import type { Account } from '../samples/accounts';
import { part, type World } from './World';

/**
 * What a service keeps for each account, made when it is first asked for:
 * `const credits = perAccount((account) => newCredit(account))`, then `credits(world, account)`.
 */
export function perAccount<T>(create: (account: Account, world: World) => T) {
  const made = part(() => new Map<string, T>());
  return (world: World, account: Account): T => {
    const all = made(world);
    if (!all.has(account.id)) all.set(account.id, create(account, world));
    return all.get(account.id)!;
  };
}
