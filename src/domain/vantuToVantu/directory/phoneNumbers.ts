import { formatContactPhoneForApi, formatPhoneNumberForDisplay } from '@/core/format/phone';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';

/** Money goes only to complete numbers of the United States, which never begin with 0 or 1. */
export const isPayablePhoneNumber = (phoneNumber: string): boolean =>
  /^\+1[2-9]\d{9}$/.test(formatContactPhoneForApi(phoneNumber));

/** The numbers of these contacts that an app user could have, each once, as the back end knows them. */
export function getPayableNumbers(contacts: DeviceContact[]): string[] {
  const numbers = contacts.flatMap(({ phoneNumbers }) => phoneNumbers.map(({ number }) => number));
  return [...new Set(numbers.filter(isPayablePhoneNumber).map(formatContactPhoneForApi))];
}

/** Any other number stays as the phone has it: in our shape it would pass for one of ours. */
export const toShownPhoneNumber = (number: string) =>
  isPayablePhoneNumber(number) ? formatPhoneNumberForDisplay(number) : number;
