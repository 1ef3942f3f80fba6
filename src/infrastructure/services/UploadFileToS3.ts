import { AwsV4Signer } from 'aws4fetch';
import { format } from 'date-fns/format';
import { settings } from '@/config/settings';
import { NetworkError } from '@/domain/errors';
import { isWebPage } from '@/domain/isWebPage';
import type { UserAWSCredentials } from '@/domain/configuration/marketplace';
import { deleteFile, isFile, listFolder, logFilePrefix, readFile } from '@/platform/files';
import { renewLogFile } from '@/platform/logger';
import '@/platform/webCrypto';
import type { UploadFileToS3 as UploadFileToS3Port } from '@/ports/outside';
import type { MarketplaceManagementRepository } from '@/ports/repositories/MarketplaceManagementRepository';

const REGION = 'us-east-2';

/** The bucket's own address at the storage, unless the build names another storage. */
const bucketUrl = (bucket: string) =>
  settings.LOG_STORAGE_URL ? `${settings.LOG_STORAGE_URL}/${bucket}` : `https://${bucket}.s3.${REGION}.amazonaws.com`;

/** Log files go to object storage and leave the phone. The credentials last for one run and are never logged. */
export class UploadFileToS3 implements UploadFileToS3Port {
  constructor(
    private readonly marketplaceManagementRepository: Pick<MarketplaceManagementRepository, 'fetchUserAWSCredentials'>,
  ) {}

  fetchUserAWSCredentials() {
    return this.marketplaceManagementRepository.fetchUserAWSCredentials();
  }

  async upload(folderPath: string) {
    const access = await this.fetchUserAWSCredentials();
    try {
      return await this.uploadFiles(access, folderPath);
    } finally {
      await renewLogFile(folderPath).catch(() => undefined);
    }
  }

  private async uploadFiles(access: UserAWSCredentials, folderPath: string) {
    for (const { name, path } of await listFolder(folderPath)) {
      if (!(await isFile(path)) || !name.startsWith(logFilePrefix())) return false;
      const content = await readFile(path);
      try {
        const status = await this.put(access, name, content);
        console.debug('upload file to S3 successfully', status);
      } catch (failure) {
        console.error('Error uploading object command to S3', String(failure));
        continue;
      }
      await this.deleteFile(path);
    }
    return true;
  }

  async deleteFile(filePath: string) {
    try {
      await deleteFile(filePath);
      console.debug('file deleted after UploadFileToS3');
    } catch (failure) {
      console.error('Error: deleting file in UploadFileToS3', failure);
    }
  }

  private async put({ credentials, bucket }: UserAWSCredentials, name: string, body: string) {
    const now = new Date();
    // Android's logger always writes to one of the same name: the next of the day would replace it in the storage.
    const ownName = name.replace(/latest(?=\.log$)/, `latest-${format(now, 'HHmmss')}`);
    const key = `${bucket.path}/${format(now, 'dd-MM-yyyy')}-${ownName}`;
    const url = `${bucketUrl(bucket.name)}/${key.split('/').map(encodeURIComponent).join('/')}`;
    const { headers } = await new AwsV4Signer({
      ...credentials,
      method: 'PUT',
      url,
      service: 's3',
      region: REGION,
    }).sign();
    const answer = await fetch(url, { method: 'PUT', headers, body });
    const { ok, status } = answer;
    // The body of a refusal repeats what was signed, the session token included.
    if (!ok) throw new Error(`The storage answered with status ${status}`);
    if (isWebPage(await answer.text())) throw new NetworkError();
    return status;
  }
}
