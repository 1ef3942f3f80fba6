import * as kit from '../../platform/kits/crashlytics';
import type { CrashReport, Crashlytics } from '../../ports/tracking';

export class CrashlyticsFirebase implements Crashlytics {
  log(text: string) {
    kit.log(text);
  }

  recordError(report: CrashReport) {
    const error = report.error instanceof Error ? report.error : new Error(JSON.stringify(report.error));
    kit.recordError(error, JSON.stringify({ ...report, error: JSON.stringify(error) }));
  }

  async registerUser(id: string) {
    try {
      await kit.setUserId(id);
    } catch (failure) {
      kit.recordError(new Error(`Failed to register user: ${id}`), JSON.stringify(failure));
    }
  }
}
