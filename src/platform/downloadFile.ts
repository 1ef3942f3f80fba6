import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { NetworkError, UnauthorizedError, UnknownError } from '@/domain/errors';
import { isWebPage } from '@/domain/isWebPage';
import type { DownloadFile, FileDownload } from './downloadedFile';

/** Gives the path of the file, once it is where the shop keeper finds it. */
export const downloadFile: DownloadFile = async (download) => {
  const file = await fetchFile(download);
  if (!(await moveToDownloads(file))) await share(file);
  return file.uri;
};

async function fetchFile({ url, authorization, name, isOfFormerShop }: FileDownload) {
  const file = new File(Paths.cache, name);
  try {
    await File.downloadFileAsync(url, file, {
      headers: { Authorization: authorization },
      idempotent: true,
      // Who asks for it has Android copy on a thread of its own, not on the one that also decrypts the session.
      onProgress: () => undefined,
    });
    const beginning = String.fromCharCode(...(await file.bytes()).subarray(0, 256));
    if (isWebPage(beginning)) throw new NetworkError();
    if (beginning.startsWith('{')) throw new UnknownError();
    if (isOfFormerShop()) throw new UnauthorizedError();
    return file;
  } catch (failure) {
    // Android leaves what had arrived before the connection broke.
    if (file.exists) file.delete();
    throw failure;
  }
}

/** Android 10 keeps applications out of its shared folders, and older ones ask for a permission. */
async function moveToDownloads(file: File) {
  if (Platform.OS !== 'android') return false;
  try {
    await file.move(new Directory('file:///storage/emulated/0/Download'), { overwrite: true });
    return true;
  } catch {
    return false;
  }
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function share(file: File) {
  await file.move(Paths.document, { overwrite: true });
  // The other applications could not read a file that is still being put in its place.
  await pause(100);
  try {
    // A sheet that appears answers only when it has gone; a refusal comes at once.
    await Promise.race([shareAsync(file.uri), pause(1000)]);
  } catch (failure) {
    file.delete();
    throw failure;
  }
}
