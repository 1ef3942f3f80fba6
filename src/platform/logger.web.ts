/* A browser has a console of its own and keeps no files. */

export const documentsFolder = () => '';
export const keepLogFiles = async (_folder: string, _maximumFileSize: number) => undefined;
