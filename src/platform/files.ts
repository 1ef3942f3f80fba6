import { applicationId } from 'expo-application';
import { Directory, File, Paths } from 'expo-file-system';

/** The file logger names folders by their plain path. */
const uri = (path: string) => (path.startsWith('file:') ? path : `file://${path}`);

/** How the names of the logger's files begin. */
export const logFilePrefix = () => applicationId ?? '';

export const listFolder = async (path: string) =>
  new Directory(uri(path)).list().map((entry) => ({ name: entry.name, path: entry.uri }));

/** Neither a folder nor gone. */
export async function isFile(path: string) {
  const { exists, isDirectory } = Paths.info(uri(path));
  return exists && !isDirectory;
}

export const readFile = (path: string) => new File(uri(path)).text();

export const deleteFile = async (path: string) => new File(uri(path)).delete();
