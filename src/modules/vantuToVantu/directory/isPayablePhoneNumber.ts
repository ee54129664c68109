import { formatContactPhoneForApi } from '@/core/format/phone/formatContactPhoneForApi';

/** Money goes only to complete numbers of the United States. */
export const isPayablePhoneNumber = (phoneNumber: string): boolean =>
  /^\+1\d{10}$/.test(formatContactPhoneForApi(phoneNumber));
