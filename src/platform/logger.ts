import { Paths } from 'expo-file-system';
import { FileLogger } from 'react-native-file-logger';

const MAXIMUM_FILE_SIZE = 50 * 1024 * 1024;

/** A plain path below the application's documents. */
export const documentsFolder = () => decodeURI(Paths.document.uri.replace(/^file:\/\//, '').replace(/\/$/, ''));

/** From now on all that is written to the console also goes into one file a day. */
export const keepLogFiles = (folder: string) =>
  FileLogger.configure({
    logsDirectory: folder,
    maximumFileSize: MAXIMUM_FILE_SIZE,
    dailyRolling: true,
    captureConsole: true,
  });

/**
 * Goes on in a new file after the one being written was deleted. Android's logger refuses a file that it still holds
 * open, but lets go of it then: only the second call opens it anew.
 */
export async function renewLogFile(folder: string) {
  await keepLogFiles(folder);
  await keepLogFiles(folder);
}

/** Opens a new mail with the log files attached. The person sends it, or not. */
export const mailLogFiles = (mail: { to: string; subject: string; body: string }) =>
  FileLogger.sendLogFilesByEmail(mail);
