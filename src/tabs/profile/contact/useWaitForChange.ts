/*
 * Builds a function that waits for a new contact to appear for the signed-in user id and reads the
 * profile at the same time. Phone numbers are converted to the API's form before the wait.
 */
import { useWaitForNewContact } from '@/core/authUser/useWaitForNewContact';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useLazyGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { VerificationType } from '@/domain/profile/contactTypes';

/** Resolves once the customer's records show the new address or number, or won't do so soon. */
export function useWaitForChange(verificationType: VerificationType, newValue: string) {
  const userId = useAppSelector(selectUserId);
  const { waitForEmail, waitForPhoneNumber } = useWaitForNewContact();
  const [readProfile] = useLazyGetProfileUserQuery();
  return async () => {
    const shown =
      verificationType === 'EMAIL'
        ? waitForEmail(userId, newValue)
        : waitForPhoneNumber(userId, formatPhoneNumberForApi(newValue));
    // allSettled resolves even if either promise rejects, so callers can't take completion as
    // proof of the change.
    await Promise.allSettled([shown, readProfile()]);
  };
}
