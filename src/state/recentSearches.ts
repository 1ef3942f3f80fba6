import { plainStore } from './plainStore';

const KEY = '@objLastSearches';
const MOST = 10;

/** Newest first. */
export async function getDataAsyncStorage(): Promise<string[]> {
  try {
    return JSON.parse((await plainStore.getItem(KEY)) ?? '[]') as string[];
  } catch (error) {
    console.log('error', error);
    return [];
  }
}

/** A term that is already there keeps its place. */
export async function rememberSearch(term: string) {
  const terms = await getDataAsyncStorage();
  if (terms.includes(term)) return;
  await plainStore.setItem(KEY, JSON.stringify([term, ...terms].slice(0, MOST)));
}
