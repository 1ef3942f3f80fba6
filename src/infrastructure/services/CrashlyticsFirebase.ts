import * as kit from '@/platform/kits/crashlytics';
import type { CrashReport, Crashlytics } from '@/ports/tracking';

/** A report must not fail over a value that holds itself. */
function toJson(value: unknown) {
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

export class CrashlyticsFirebase implements Crashlytics {
  log(text: string) {
    kit.log(text);
  }

  recordError(report: CrashReport) {
    const error = report.error instanceof Error ? report.error : new Error(toJson(report.error));
    kit.recordError(error, toJson({ ...report, error: toJson(error) }));
  }

  async registerUser(id: string) {
    try {
      await kit.setUserId(id);
    } catch (failure) {
      kit.recordError(new Error(`Failed to register user: ${id}`), toJson(failure));
    }
  }
}
