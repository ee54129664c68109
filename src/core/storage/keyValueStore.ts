import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  deleteSecureItem,
  getSecureItem,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';

/** Whoever holds this token is signed in as the customer. */
const SECRET_KEYS = ['MAGIC_LINK_TOKEN'];

export const isSecret = (key: string) => SECRET_KEYS.includes(key);

/** The device's storage for texts, encrypted for the few keys that need it. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> =>
    isSecret(key) ? getSecureItem(key) : AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> =>
    isSecret(key) ? setSecureItem(key, value) : AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> =>
    isSecret(key) ? deleteSecureItem(key) : AsyncStorage.removeItem(key),

  async getPlainItems(): Promise<Record<string, string | null>> {
    return Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  },
  async removeAll(): Promise<void> {
    await AsyncStorage.multiRemove(await AsyncStorage.getAllKeys());
    await Promise.all(SECRET_KEYS.map(deleteSecureItem));
  },
};
