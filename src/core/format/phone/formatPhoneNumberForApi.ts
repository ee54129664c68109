import { addCountryCodeToPhoneNumber } from './addCountryCodeToPhoneNumber';
import { cleanPhoneNumber } from './cleanPhoneNumber';
import { hasForeignCountryCode } from './hasForeignCountryCode';

/** "+1" and ten digits. A foreign number keeps its own country code: ten digits of it are a stranger's. */
export function formatPhoneNumberForApi(phone: string): string {
  const digits = cleanPhoneNumber(phone);
  return hasForeignCountryCode(phone) ? `+${digits}` : addCountryCodeToPhoneNumber(digits);
}
