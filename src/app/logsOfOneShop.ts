import { getUserId } from '@/domain/session/accessTokenClaims';
import { StorageKey } from '@/domain/session/storageKeys';
import { deleteFile, listFolder } from '@/platform/files';
import { renewLogFile } from '@/platform/logger';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import { plainStore } from '@/state/plainStore';
import { logFolder } from './logFiles';

/** Whose files they are. It outlives the session: the same shop keeps its own. */
const OWNER = '@logFilesOf';

/**
 * Log files hold customers' numbers, and whoever is signed in may mail them: another shop's sign-in deletes them first.
 * They belong to the shop that is signed in at the start, too.
 */
export function keepLogsOfOneShop({ auth, localStorage }: Pick<DependencyContainer, 'auth' | 'localStorage'>) {
  const handOver = () =>
    void handOverTo(localStorage.get(StorageKey.ACCESS_TOKEN)).catch((failure: unknown) =>
      console.error("The former shop's logs remain", failure),
    );
  handOver();
  return auth.onSessionChange((isSignedIn) => isSignedIn && handOver());
}

async function handOverTo(reading: Promise<string | null>) {
  const accessToken = await reading;
  if (!accessToken) return;
  const userId = getUserId(accessToken)!;
  const owner = await plainStore.getItem(OWNER);
  if (owner === userId) return;
  if (owner) {
    for (const { path } of await listFolder(logFolder())) await deleteFile(path);
    await renewLogFile(logFolder());
  }
  await plainStore.setItem(OWNER, userId);
}
