import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { generateContactUserName } from '../directory/generateContactUserName';

type Address = { username?: string; phoneNumber?: string };

/** What the money goes by, which tells two people of one name apart. */
export function getHeaderSubtitle({ username, phoneNumber }: Address): string {
  if (username) return generateContactUserName(username);
  return phoneNumber ? formatPhoneNumberForDisplay(phoneNumber) : '';
}
