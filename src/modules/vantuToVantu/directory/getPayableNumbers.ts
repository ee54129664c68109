import { formatContactPhoneForApi } from '@/core/format/phone';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import { isPayablePhoneNumber } from './isPayablePhoneNumber';

/** The numbers of these contacts that an app user could have, each once, as the back end knows them. */
export function getPayableNumbers(contacts: DeviceContact[]): string[] {
  const numbers = contacts.flatMap(({ phoneNumbers }) => phoneNumbers.map(({ number }) => number));
  return [...new Set(numbers.filter(isPayablePhoneNumber).map(formatContactPhoneForApi))];
}
