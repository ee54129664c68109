import { cleanPhoneNumber } from './cleanPhoneNumber';
import { hasForeignCountryCode } from './hasForeignCountryCode';
import { maskUSPhoneNumber } from './maskUSPhoneNumber';

/** A complete number of the United States as "(212) 555-0100"; empty for any other. */
export function toPhoneNumber(phone: string | null | undefined): string {
  if (!phone || hasForeignCountryCode(phone)) return '';
  const digits = cleanPhoneNumber(phone.replaceAll('+1', ''));
  return digits.length === 10 ? maskUSPhoneNumber(digits) : '';
}
