import type { AppRequiredVersion } from '@/domain/configuration/appVersion';

export interface MetaRepository {
  /** One per operating system; needs no session. */
  getAppRequiredVersions(): Promise<AppRequiredVersion[]>;
}
