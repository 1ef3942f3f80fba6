import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { NetworkError } from '@/domain/errors';
import { isWebPage } from '@/domain/isWebPage';
import type { DownloadFile, FileDownload } from './downloadedFile';

/** Gives the path of the file, once it is where the shop keeper finds it. */
export const downloadFile: DownloadFile = async (download) => {
  const file = await fetchFile(download);
  if (await moveToDownloads(file)) return file.uri;
  await file.move(Paths.document, { overwrite: true });
  // The other applications could not read a file that is still being put in its place.
  setTimeout(() => void shareAsync(file.uri).catch(console.warn), 100);
  return file.uri;
};

async function fetchFile({ url, authorization, name }: FileDownload) {
  const file = new File(Paths.cache, name);
  try {
    await File.downloadFileAsync(url, file, { headers: { Authorization: authorization }, idempotent: true });
    if (isWebPage(String.fromCharCode(...(await file.bytes()).subarray(0, 256)))) throw new NetworkError();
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
