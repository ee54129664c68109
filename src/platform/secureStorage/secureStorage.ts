import * as SecureStore from 'expo-secure-store';
import type { SecureItemOptions } from './SecureItemOptions';

/** Named texts that the device keeps encrypted; a missing one is null. */
export const getSecureItem = (
  name: string,
  { authenticationPrompt }: Pick<SecureItemOptions, 'authenticationPrompt'> = {},
): Promise<string | null> => SecureStore.getItemAsync(name, { authenticationPrompt });

export const setSecureItem = (
  name: string,
  value: string,
  { unused: _, ...options }: SecureItemOptions = {},
): Promise<void> =>
  SecureStore.setItemAsync(name, value, {
    ...options,
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });

export const deleteSecureItem = (name: string): Promise<void> => SecureStore.deleteItemAsync(name);

/** Only a browser's page can be gone before the item is. */
export const markSecureItemAsDeleted = (_name: string) => {};

/** Only a browser has other tabs that change an item. */
export const onSecureItemChange = (_name: string, _listener: () => Promise<unknown>) => {};

/** A phone has a lock of its own. */
export const noteBrowserUse = (_until?: number) => {};

/** Only a browser may be somebody else's. */
export const areSecureItemsInMemory = () => false;
export const keepSecureItemsInMemory = () => {};
export const keepSecureItemsOnDevice = () => {};
export const moveSecureItemsToDevice = async () => {};
