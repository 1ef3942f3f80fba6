import { AwsV4Signer } from 'aws4fetch';
import { Hono } from 'hono';
import type { UserAWSCredentials } from '../../src/domain/configuration/marketplace';
import type { Account } from '../../samples/accounts';
import { part, type World } from '../World';

const credentials = { accessKeyId: 'local-key', secretAccessKey: 'local-secret', sessionToken: 'local-session' };

/** What the log credentials of a shop keeper say: the shop's own folder, and the keys that open it. */
export const logCredentials = ({ id, shop }: Account): UserAWSCredentials => ({
  credentials,
  bucket: { name: 'tolvek-logs', path: `shops/${shop?.netsuiteId ?? id}` },
});

/** Uploaded files by their address: "tolvek-logs/shops/201001/05-06-2023-mx.tolvek.app-latest.log". */
export const storedFiles = part(() => new Map<string, string>());

/** Object storage, which takes only what was signed with the right keys. */
export const storage = (world: World) =>
  new Hono().put('/:bucket/*', async (context) => {
    const { url, path } = context.req;
    const header = context.req.header();
    const signer = new AwsV4Signer({
      ...credentials,
      method: 'PUT',
      url,
      headers: { 'X-Amz-Content-Sha256': header['x-amz-content-sha256'] ?? '' },
      datetime: header['x-amz-date'],
      service: 's3',
      region: 'us-east-2',
    });
    if (header.authorization !== (await signer.authHeader())) {
      return context.text(`<Error><Code>SignatureDoesNotMatch</Code>${JSON.stringify(header)}</Error>`, 403);
    }
    storedFiles(world).set(decodeURIComponent(path).replace(/^\/storage\//, ''), await context.req.text());
    return context.body(null, 200);
  });
