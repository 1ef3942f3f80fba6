import * as kit from '../../platform/kits/crashlytics';
import type { CrashReport, Crashlytics } from '../../ports/tracking';

export class CrashlyticsFirebase implements Crashlytics {
  log(text: string) {
    kit.log(text);
  }

  recordError({ error, ...context }: CrashReport) {
    const recorded = error instanceof Error ? error : new Error(JSON.stringify(error));
    kit.recordError(recorded, JSON.stringify({ ...context, error: JSON.stringify(recorded) }));
  }

  async registerUser(id: string) {
    try {
      await kit.setUserId(id);
    } catch (failure) {
      kit.recordError(new Error(`Failed to register user: ${id}`), JSON.stringify(failure));
    }
  }
}
