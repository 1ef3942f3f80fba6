import { Paths } from 'expo-file-system';
import { FileLogger } from 'react-native-file-logger';

/** A plain path below the application's documents. */
export const documentsFolder = () => decodeURI(Paths.document.uri.replace(/^file:\/\//, '').replace(/\/$/, ''));

/** From now on all that is written to the console also goes into one file a day. */
export const keepLogFiles = (folder: string, maximumFileSize: number) =>
  FileLogger.configure({ logsDirectory: folder, maximumFileSize, dailyRolling: true, captureConsole: true });

/** Opens a new mail with the log files attached. The person sends it, or not. */
export const mailLogFiles = (mail: { to: string; subject: string; body: string }) =>
  FileLogger.sendLogFilesByEmail(mail);
