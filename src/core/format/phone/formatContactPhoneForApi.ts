import { cleanPhoneNumber } from './cleanPhoneNumber';
import { hasForeignCountryCode } from './hasForeignCountryCode';

const DIALLED_TO_LEAVE_COUNTRY = /^(011|00)/;

/**
 * A number of the device's address book as the back end knows its customers. Money goes to whoever
 * has it, so a number is completed but never cut down to a number of the United States.
 */
export function formatContactPhoneForApi(phone: string): string {
  const digits = cleanPhoneNumber(phone);
  const isComplete = hasForeignCountryCode(phone) || digits.length > 10;
  return isComplete ? `+${digits.replace(DIALLED_TO_LEAVE_COUNTRY, '')}` : `+1${digits}`;
}
