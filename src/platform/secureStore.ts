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
 * Under another service a value gets a key of its own. There it stays and counts, also should the former key work again:
 * the application may be closed before the former value is deleted.
 */
const SPARE = { keychainService: 'spare' };

async function find(key: string) {
  if (getPlatform().isIOS) return getItemAsync(key);
  const spare = getItemAsync(key, SPARE);
  return (await spare.catch(() => null)) ?? (await getItemAsync(key)) ?? spare;
}

async function keep(key: string, value: string) {
  if (getPlatform().isIOS) return setItemAsync(key, value);
  const spare = await getItemAsync(key, SPARE).catch(() => null);
  if (spare === null) {
    try {
      await setItemAsync(key, value);
      return await deleteItemAsync(key, SPARE);
    } catch {
      // The other key may still work.
    }
  }
  await setItemAsync(key, value, SPARE);
  await deleteItemAsync(key);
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
