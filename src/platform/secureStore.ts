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
 * Under another service a value gets a key of its own.
 */
const SPARE = { keychainService: 'spare' };

/** The values found or put there. */
const spared = new Set<string>();

async function find(key: string) {
  const usual = getItemAsync(key);
  if (getPlatform().isIOS) return usual;
  const value = await usual.catch(() => null);
  if (value !== null) return value;
  const spare = await getItemAsync(key, SPARE);
  if (spare !== null) spared.add(key);
  return spare ?? usual;
}

async function keep(key: string, value: string) {
  try {
    await setItemAsync(key, value);
  } catch (failure) {
    if (getPlatform().isIOS) throw failure;
    await setItemAsync(key, value, SPARE);
    spared.add(key);
    // The key may work again one day: a former value would be taken for this one.
    return deleteItemAsync(key);
  }
  if (spared.delete(key)) await deleteItemAsync(key, SPARE);
}

async function forget(key: string) {
  await deleteItemAsync(key);
  if (!getPlatform().isIOS) await deleteItemAsync(key, SPARE);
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
