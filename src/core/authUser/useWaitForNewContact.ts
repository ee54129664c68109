import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useGetAuthenticationUserQuery } from './authUserQueries';

export const POLLING_INTERVAL = 250;
export const POLLING_MAX_ITERATION = 10;

/** After a change of e-mail or phone number, waits until the record shows it as verified. */
export function useWaitForNewContact() {
  const [poll] = usePromisifiedPolling({
    query: useGetAuthenticationUserQuery,
    pollingInterval: POLLING_INTERVAL,
    pollingMaxIteration: POLLING_MAX_ITERATION,
    continuePollingIfError: true,
  });
  return {
    waitForEmail: (userId: string, email: string) =>
      poll({ userId }, (user) => user.has_verified_email && user.email === email),
    /** Takes the number as the back end writes it. */
    waitForPhoneNumber: (userId: string, phoneNumber: string) =>
      poll(
        { userId },
        (user) => user.has_verified_phone_number && user.phone_number === phoneNumber,
      ),
  };
}
