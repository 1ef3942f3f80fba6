import { QueryClient } from '@tanstack/react-query';
import { LONGEST_READ } from '@/config/constants';
import { MarketplaceManagementRepositoryApi } from '@/infrastructure/repositories/MarketplaceManagementRepositoryApi';
import { AnalyticsFirebase } from '@/infrastructure/services/AnalyticsFirebase';
import { ClockTimeout } from '@/infrastructure/services/ClockTimeout';
import { CrashlyticsFirebase } from '@/infrastructure/services/CrashlyticsFirebase';
import { RandomUuid } from '@/infrastructure/services/RandomUuid';
import { StorageEncrypted } from '@/infrastructure/services/StorageEncrypted';
import { UploadFileToS3 } from '@/infrastructure/services/UploadFileToS3';
import { AuthApi } from '@/infrastructure/session/AuthApi';
import { quit } from '@/platform/quit';
import { replaceUncaughtErrorHandler } from '@/platform/uncaughtErrors';
import { logFolder } from './logFiles';

/**
 * After an error that nothing caught, a signed-in shop keeper's log files are uploaded and the application closes.
 * Everything is made anew: what the application holds may be what failed.
 */
export async function errorHandler() {
  const storage = new StorageEncrypted();
  if (!(await storage.get('NET_SUITE_EXTERNAL_ID'))) return;

  const auth = new AuthApi(
    storage,
    new RandomUuid(),
    new AnalyticsFirebase(),
    new QueryClient(),
    new CrashlyticsFirebase(),
  );
  try {
    const upload = new UploadFileToS3(new MarketplaceManagementRepositoryApi(auth)).upload(logFolder());
    // Nothing may be left on the screen: nobody waits there for a connection that has gone silent.
    await Promise.race([upload, new ClockTimeout().sleep(LONGEST_READ)]);
  } catch (error) {
    console.error('errorHandler uploading file to S3', error);
  }
  quit();
}

/** The platform's own handler always has the last word, whatever happens to ours. */
export function handleUncaughtErrors() {
  const previous = replaceUncaughtErrorHandler((error, isFatal) => {
    void errorHandler()
      .catch((failure: unknown) => console.error('errorHandler', failure))
      .then(() => {
        console.log('error setGlobalHandler', error);
        previous(error, isFatal);
      });
  });
}
