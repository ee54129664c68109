import { cleanPhoneNumber } from './cleanPhoneNumber';
import { hasForeignCountryCode } from './hasForeignCountryCode';
import { maskUSPhoneNumber } from './maskUSPhoneNumber';

const NO_BREAK_SPACE = '\u00A0';

/** A number that never wraps, in the shape of the United States unless it belongs elsewhere. */
export function formatPhoneNumberForDisplay(phone: string): string {
  const shown = hasForeignCountryCode(phone)
    ? phone.trim()
    : maskUSPhoneNumber(cleanPhoneNumber(phone).replace(/^1(?=\d{10}$)/, ''));
  return shown.replaceAll(' ', NO_BREAK_SPACE);
}
