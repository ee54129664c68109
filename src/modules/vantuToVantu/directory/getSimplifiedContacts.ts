import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import { getPayableNumbers } from './getPayableNumbers';
import { transformDeviceContactToNonVantuContact } from './transformDeviceContactToNonVantuContact';

/** What the back end needs to tell who of the phone's contacts was invited. */
export const getSimplifiedContacts = (contacts: DeviceContact[]) =>
  contacts
    .map((contact) => ({
      name: transformDeviceContactToNonVantuContact(contact).display_name,
      phone_numbers: getPayableNumbers([contact]),
    }))
    .filter(({ phone_numbers }) => phone_numbers.length > 0);
