import { plainStore } from './plainStore';

const KEY = '@objLastSearches';
const MOST = 10;

/** Newest first. */
export async function getDataAsyncStorage(): Promise<string[]> {
  try {
    const terms: unknown = JSON.parse((await plainStore.getItem(KEY)) ?? '[]');
    return Array.isArray(terms) ? terms : [];
  } catch (error) {
    console.log('error', error);
    return [];
  }
}

/** A term that is already there keeps its place. A list that cannot be written stays as it was. */
export async function rememberSearch(term: string) {
  const terms = await getDataAsyncStorage();
  if (terms.includes(term)) return;
  await plainStore.setItem(KEY, JSON.stringify([term, ...terms].slice(0, MOST))).catch(() => undefined);
}

/** Gives the terms that are left, without waiting for the store. */
export async function forgetSearch(position: number) {
  const terms = (await getDataAsyncStorage()).filter((_, index) => index !== position);
  plainStore.setItem(KEY, JSON.stringify(terms)).catch(() => undefined);
  return terms;
}

export const forgetSearches = () => plainStore.setItem(KEY, '[]').catch(() => undefined);
