import { startPhonePasswordless } from '@/core/auth/signInRequests';
import { formatPhoneNumberForApi } from '@/core/format/phone';

const start = ({ phoneNumber }: { phoneNumber: string }): Promise<void> =>
  startPhonePasswordless(formatPhoneNumberForApi(phoneNumber));

/** Gives a function that has a code texted to a number, however it was typed. */
export const useStartPhonePasswordless = () => start;
