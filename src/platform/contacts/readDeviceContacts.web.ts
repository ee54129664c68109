import { isWeb } from '@/platform/os';
import type { DeviceContact } from './DeviceContact';

/** No browser hands out contacts. Only our own builds play a phone, and that has made-up ones. */
export async function readDeviceContacts(): Promise<DeviceContact[]> {
  if (isWeb()) throw new Error('A browser has no address book');
  const { playAddressBook } = await import('./playAddressBook.web');
  return playAddressBook();
}
