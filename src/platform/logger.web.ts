import { recorder } from './kits/recorder';

/* A browser has a console of its own and keeps no files. */

export const documentsFolder = () => '';
export const keepLogFiles = async (_folder: string) => undefined;
export const renewLogFile = keepLogFiles;
export const mailLogFiles = async (mail: { to: string; subject: string; body: string }) =>
  recorder('logger')('mailLogFiles', mail);
