import { NetworkError, UnauthorizedError, UnknownError } from '@/domain/errors';
import { isWebPage } from '@/domain/isWebPage';
import type { DownloadFile } from './downloadedFile';

/** Saves as the browser does, which tells nobody where. */
export const downloadFile: DownloadFile = async ({ url, authorization, name, isOfFormerShop }) => {
  const answer = await fetch(url, { headers: { Authorization: authorization } });
  if (!answer.ok) throw new Error(`Request failed with status code ${answer.status}`);
  const file = await answer.blob();
  const beginning = await file.slice(0, 256).text();
  if (isWebPage(beginning)) throw new NetworkError();
  if (beginning.startsWith('{')) throw new UnknownError();
  if (isOfFormerShop()) throw new UnauthorizedError();
  const address = URL.createObjectURL(file);
  const link = Object.assign(document.createElement('a'), { href: address, download: name });
  link.click();
  URL.revokeObjectURL(address);
  return name;
};
