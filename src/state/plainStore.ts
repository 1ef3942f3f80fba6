import PlainStore from '@react-native-async-storage/async-storage';

export const plainStore = {
  getItem: (key: string) => PlainStore.getItem(key),
  setItem: (key: string, value: string) => PlainStore.setItem(key, value),
};

/** The store for what is no secret; it outlives the session. */
export const useGetSetItem = () => plainStore;
