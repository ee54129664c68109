import { cleanPhoneNumber, hasForeignCountryCode } from '@/core/format/phone';
import { formatWithMask } from '@/core/forms/patterns/formatWithMask';
import { US_PHONE_MASK } from '@/core/forms/patterns/masks';

const DIGITS_WITH_COUNTRY_CODE = 11;

/** (NNN) NNN-NNNN, also from a number that was filled in or pasted with the country code. */
export function formatTypedPhoneNumber(text: string): string {
  // Cut down to ten digits, a foreign number would be a stranger's.
  if (hasForeignCountryCode(text)) return text;
  const digits = cleanPhoneNumber(text);
  const hasCountryCode = digits.length === DIGITS_WITH_COUNTRY_CODE && digits.startsWith('1');
  return formatWithMask(hasCountryCode ? digits.slice(1) : text, US_PHONE_MASK).formatted;
}
