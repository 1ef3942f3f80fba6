import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const readSecret = (key: string) => getItemAsync(key);
export const writeSecret = (key: string, value: string) => setItemAsync(key, value);
export const deleteSecret = (key: string) => deleteItemAsync(key);
