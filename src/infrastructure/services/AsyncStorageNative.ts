import PlainStore from '@react-native-async-storage/async-storage';
import type { AsyncStorage } from '@/ports/device';

export class AsyncStorageNative implements AsyncStorage {
  getItem = (key: string) => PlainStore.getItem(key);
  setItem = (key: string, value: string) => PlainStore.setItem(key, value);
}
