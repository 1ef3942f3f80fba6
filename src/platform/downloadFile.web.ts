import type { DownloadFile } from './downloadedFile';

/** Saves as the browser does, which tells nobody where. */
export const downloadFile: DownloadFile = async ({ url, authorization, name }) => {
  const answer = await fetch(url, { headers: { Authorization: authorization } });
  if (!answer.ok) throw new Error(`Request failed with status code ${answer.status}`);
  const address = URL.createObjectURL(await answer.blob());
  const link = Object.assign(document.createElement('a'), { href: address, download: name });
  link.click();
  URL.revokeObjectURL(address);
  return name;
};
