import { formatContactPhoneForApi } from '@/core/format/phone';

/** Money goes only to complete numbers of the United States, which never begin with 0 or 1. */
export const isPayablePhoneNumber = (phoneNumber: string): boolean =>
  /^\+1[2-9]\d{9}$/.test(formatContactPhoneForApi(phoneNumber));
