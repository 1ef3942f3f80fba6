import { getUserId } from '@/domain/session/accessTokenClaims';
import { deleteFile, listFolder } from '@/platform/files';
import { renewLogFile } from '@/platform/logger';
import type { Auth } from '@/ports/Auth';
import { plainStore } from '@/state/plainStore';
import { logFolder } from './logFiles';

/** Whose files they are. It outlives the session: the same shop keeps its own. */
const OWNER = '@logFilesOf';

/** Log files hold customers' numbers, and whoever is signed in may mail them: another shop's sign-in deletes them first. */
export const keepLogsOfOneShop = (auth: Pick<Auth, 'onSessionChange' | 'getTokenPairOrThrow'>) =>
  auth.onSessionChange((isSignedIn) => {
    if (isSignedIn) {
      handOver(auth).catch((failure: unknown) => console.error("The former shop's logs remain", failure));
    }
  });

async function handOver(auth: Pick<Auth, 'getTokenPairOrThrow'>) {
  const userId = getUserId((await auth.getTokenPairOrThrow()).accessToken)!;
  const owner = await plainStore.getItem(OWNER);
  if (owner === userId) return;
  if (owner) {
    for (const { path } of await listFolder(logFolder())) await deleteFile(path);
    await renewLogFile(logFolder());
  }
  await plainStore.setItem(OWNER, userId);
}
