import type { QueryClient } from '@tanstack/react-query';
import { getExternalUserId, getRole, getUserId, hasExpired } from '@/domain/session/accessTokenClaims';
import { StorageInfUser, StorageKey } from '@/domain/session/storageKeys';
import type { TokenPair } from '@/domain/session/TokenPair';
import type { Storage } from '@/ports/device';
import type { Analytics, Crashlytics } from '@/ports/tracking';
import { forgetQueries } from './forgetQueries';

/** The session as the phone keeps it: who is signed in, from when, until when. */
export class KeptSession {
  private readonly listeners = new Set<(isSignedIn: boolean) => void>();
  private lastTurn: Promise<unknown> = Promise.resolve();
  /** Who signed in last in this run; a sign-out leaves it. */
  private latestUserId?: string;

  constructor(
    private readonly storage: Storage,
    private readonly analytics: Pick<Analytics, 'setUserId'>,
    private readonly queryClient: QueryClient,
    private readonly crashlytics: Pick<Crashlytics, 'registerUser'>,
  ) {}

  onChange(listener: (isSignedIn: boolean) => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  isOfFormerShop = (accessToken: string) =>
    this.latestUserId !== undefined && this.latestUserId !== userIdOf(accessToken);

  accessToken = () => this.inTurn(() => this.storage.get(StorageKey.ACCESS_TOKEN));

  tokens = () =>
    this.inTurn(async () => ({
      accessToken: await this.storage.get(StorageKey.ACCESS_TOKEN),
      refreshToken: await this.storage.get(StorageKey.REFRESH_TOKEN),
    }));

  role = () =>
    this.inTurn(async () => {
      const accessToken = await this.storage.get(StorageKey.ACCESS_TOKEN);
      // No request leaves without both: half a pair would lead to a home where nothing works.
      if (!accessToken || !(await this.storage.get(StorageKey.REFRESH_TOKEN))) {
        console.log('No access token stored');
        return undefined;
      }
      if (!(await this.registerClientNumber(accessToken))) console.error('No ID for stored token!');
      return getRole(accessToken);
    });

  /** With `isWanted`, only if that still holds when its turn has come; tells whether the pair was kept. */
  keep = (pair: TokenPair, isWanted?: Condition) =>
    this.inTurn(async () => {
      if (isWanted && !(await this.holds(isWanted))) return false;
      await this.replace(pair);
      return true;
    });

  end = (isWanted?: Condition) =>
    this.inTurn(async () => {
      if (!isWanted || (await this.holds(isWanted))) await this.signOut();
    });

  /** One after another: nobody reads half of a pair, and no late answer slips past a sign-out. */
  private inTurn<T>(work: () => Promise<T>): Promise<T> {
    const turn = this.lastTurn.then(work);
    this.lastTurn = turn.catch(() => undefined);
    return turn;
  }

  private async holds(isWanted: Condition) {
    const accessToken = await this.storage.get(StorageKey.ACCESS_TOKEN);
    const refreshToken = await this.storage.get(StorageKey.REFRESH_TOKEN);
    return isWanted({ userId: userIdOf(accessToken), isValid: isValid(accessToken), refreshToken });
  }

  private async replace({ accessToken, refreshToken }: TokenPair) {
    // Both are read before they are stored: an answer without tokens must not replace a pair that works.
    const userId = getUserId(accessToken);
    getUserId(refreshToken);

    const former = await this.storage.get(StorageKey.ACCESS_TOKEN).catch(() => UNREADABLE);
    const formerUserId = userIdOf(former);
    const isNewSession = !formerUserId || formerUserId !== userId;
    if (isNewSession && former) await this.signOut();

    this.latestUserId = userId;
    // The application may be closed at any moment. An access token alone would lead to a home where nothing works.
    await this.storage.set(StorageKey.REFRESH_TOKEN, refreshToken);
    await this.storage.set(StorageKey.ACCESS_TOKEN, accessToken);
    await this.registerClientNumber(accessToken);

    if (isNewSession) {
      void this.queryClient.resetQueries();
      this.tell(true);
    }
  }

  private async signOut() {
    console.log('Logging out...');
    await this.deleteTokens();
    forgetQueries(this.queryClient);
    this.tell(false);
  }

  private async deleteTokens() {
    console.debug('Deleting token pair...');
    await this.storage.delete(StorageKey.ACCESS_TOKEN);
    await this.storage.delete(StorageKey.REFRESH_TOKEN);
    await this.storage.delete(StorageInfUser.NET_SUITE_EXTERNAL_ID);
  }

  /** Nobody waits for tracking. */
  private async registerClientNumber(accessToken: string) {
    const clientNumber = getExternalUserId(accessToken);
    if (!clientNumber) return false;
    void this.analytics.setUserId(clientNumber);
    void this.crashlytics.registerUser(clientNumber);
    await this.storage.set(StorageInfUser.NET_SUITE_EXTERNAL_ID, clientNumber);
    return true;
  }

  private tell(isSignedIn: boolean) {
    this.listeners.forEach((listener) => listener(isSignedIn));
  }
}

/** Android's key store may lose the key that a token was encrypted with. Whoever signs in then begins anew. */
const UNREADABLE = 'unreadable';

/** `isValid` tells of the access token. */
export type Condition = (kept: { userId?: string; isValid: boolean; refreshToken: string | null }) => boolean;

/** Nothing for a token that is absent or cannot be read. */
const claimOf =
  <T>(read: (accessToken: string) => T) =>
  (accessToken: string | null) => {
    try {
      return accessToken ? read(accessToken) : undefined;
    } catch {
      return undefined;
    }
  };

const userIdOf = claimOf(getUserId);
const isValid = (accessToken: string | null) => claimOf(hasExpired)(accessToken) === false;
