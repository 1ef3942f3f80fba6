import { getApiCoreMetaUrl } from '@/config/addresses';
import type { AppRequiredVersion } from '@/domain/configuration/appVersion';
import type { MetaRepository } from '@/ports/repositories/MetaRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

const appRequiredVersionDtoToAppRequiredVersion = ({ id, operatingSystem, requiredVersion }: AppRequiredVersion) => ({
  id,
  operatingSystem,
  requiredVersion,
});

export class MetaRepositoryApi implements MetaRepository {
  private readonly http = new Http(getApiCoreMetaUrl(), { log: 'Error in MetaApi:' });

  async getAppRequiredVersions() {
    const versions = await this.http.get<AppRequiredVersion[] | null>(path`/app-required-versions`);
    return (versions ?? []).map(appRequiredVersionDtoToAppRequiredVersion);
  }
}
