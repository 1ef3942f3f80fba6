import { sampleAccounts, type Account } from '../samples/accounts';

/**
 * What the back end knows while it runs. Each service keeps its own part of it beside its routes: see `part`.
 */
export class World {
  readonly accounts: Account[] = sampleAccounts();

  /** What the feature flags say. */
  flags = { isUnderMaintenance: false, showRequestInvoiceSwitch: true, isChangeAddressVisible: true };

  requiredVersion = '1.0.0';

  /** The present moment; a test may stop the clock. */
  now = () => new Date();

  accountById = (id: string) => this.accounts.find((account) => account.id === id);
  /** By the ten digits, however they are written. */
  accountByPhone = (phoneNumber: string) =>
    this.accounts.find((account) => account.phoneNumber === phoneNumber.replace(/\D/g, '').slice(-10));
}

/**
 * A service's part of the world, made when it is first asked for:
 * `const baskets = part(() => new Map<string, BasketDto>())`, then `baskets(world).get(userId)`.
 */
export function part<T>(create: (world: World) => T) {
  const made = new WeakMap<World, T>();
  return (world: World): T => {
    if (!made.has(world)) made.set(world, create(world));
    return made.get(world)!;
  };
}
