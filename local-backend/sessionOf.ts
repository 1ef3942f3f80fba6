import { settings } from '../src/config/settings';
import { signedInAs } from '../src/testing/answering';
import type { Backend } from './startBackend';
import { tokenPair } from './tokens';

/** For tests: the session of a sample account. Clients built after this call talk to the back end. */
export function sessionOf(backend: Backend, accountId: string) {
  const { world } = backend;
  Object.assign(settings, backend.settings);
  return signedInAs(accountId, {
    getAuthorizationHeader: async () => `Bearer ${tokenPair(world.accountById(accountId)!, world.now()).accessToken}`,
  });
}
