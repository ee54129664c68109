import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { isPayablePhoneNumber } from '../directory/isPayablePhoneNumber';

/** Any other number stays as the phone has it: in our shape it would pass for one of ours. */
export const toShownPhoneNumber = (number: string) =>
  isPayablePhoneNumber(number) ? formatPhoneNumberForDisplay(number) : number;
