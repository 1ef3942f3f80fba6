import PlainStore from '@react-native-async-storage/async-storage';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { FEATURE_FLAG_KEY_ITEM } from '@/domain/configuration/featureFlags';
import { StorageInfUser, StorageKey } from '@/domain/session/storageKeys';
import { getPlatform } from './getPlatform';

/** Old phones take 25 ms to decrypt a value, and each request needs two. One memory serves all sessions of a run. */
const known = new Map<string, Promise<string | null>>();

export async function readSecret(key: string) {
  await open();
  const reading = known.get(key) ?? find(key);
  known.set(key, reading);
  let value: string | null = null;
  try {
    value = await reading;
    return value;
  } finally {
    // A locked phone may give nothing, and the value later.
    if (value === null && known.get(key) === reading) known.delete(key);
  }
}

export async function writeSecret(key: string, value: string) {
  if ((await readSecret(key).catch(() => null)) === value) return;
  await change(key, () => keep(key, value));
  known.set(key, Promise.resolve(value));
}

export const deleteSecret = (key: string) => change(key, () => forget(key));

/** What is read meanwhile is not remembered. */
async function change(key: string, work: () => Promise<void>) {
  await open();
  try {
    await work();
  } finally {
    known.delete(key);
  }
}

/**
 * After some system updates Android's key store holds on to a key that no longer works, and refuses every write for good.
 * Each service has a key of its own: what one refuses, the next takes.
 */
const PLACES = [{}, ...['spare', 'spare2', 'spare3', 'spare4'].map((keychainService) => ({ keychainService }))];
const getPlaces = () => (getPlatform().isIOS ? PLACES.slice(0, 1) : PLACES);

/**
 * The last place with a value counts, also while it cannot be read: the application may be closed before a former value
 * is deleted.
 */
async function locate(key: string) {
  const readings = getPlaces().map((place) => getItemAsync(key, place));
  const isThere = readings.map((reading) => reading.then((value) => value !== null).catch(() => true));
  const at = Math.max((await Promise.all(isThere)).lastIndexOf(true), 0);
  return { at, reading: readings[at]! };
}

const find = async (key: string) => (await locate(key)).reading;

async function keep(key: string, value: string) {
  const { at } = await locate(key);
  const places = getPlaces();
  let refusal: unknown;
  for (const place of [...places.slice(at), ...places.slice(0, at)]) {
    try {
      await setItemAsync(key, value, place);
    } catch (failure) {
      refusal = failure;
      continue;
    }
    return forget(key, place);
  }
  throw refusal;
}

/** From the first place on: no older value may outlive the one that counts. */
async function forget(key: string, except?: object) {
  for (const place of getPlaces()) if (place !== except) await deleteItemAsync(key, place);
}

let opened: Promise<void> | undefined;
const open = () => (opened ??= forgetFormerInstallation());

/** The plain store goes with the application: one of these tells that this installation has been started before. */
const marks = ['@installation', FEATURE_FLAG_KEY_ITEM] as const;

/** iPhones keep the encrypted store of a deleted application: whoever installs it anew would find its shop signed in. */
async function forgetFormerInstallation() {
  if (!getPlatform().isIOS) return;
  try {
    for (const mark of marks) if (await PlainStore.getItem(mark)) return;
    for (const key of Object.values({ ...StorageKey, ...StorageInfUser })) await deleteItemAsync(key);
    await PlainStore.setItem(marks[0], 'started');
  } catch (failure) {
    console.error('Whether this installation is new is not known', failure);
  }
}
