/* A browser keeps no log files. */

export const logFilePrefix = () => '';
export const listFolder = async (_path: string): Promise<{ name: string; path: string }[]> => [];
export const isFile = async (_path: string) => false;
export const readFile = async (_path: string) => '';
export const deleteFile = async (_path: string) => undefined;
