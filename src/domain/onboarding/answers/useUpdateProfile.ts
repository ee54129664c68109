import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import {
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingNameMutation,
} from '@/core/profile/profileMutations';
import type { ProfileUser } from '@/core/profile/types';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { doStringsMatch } from '../banking/matching';
import { useLazyGetProfileUser } from '../signUp/profileByScope';

const logger = baseLogger.extend('Onboarding');

/** A name takes longer to be seen, as it is checked on the way. */
const MAX_READS_FOR_NAME = 60;
/** Some ten seconds. */
const MAX_READS_FOR_EMAIL = 20;

type OfUser = { userId: string };

/** Gives a function that saves the customer's name and ends once the profile shows it. */
export function useUpdateProfileName() {
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  const awaitProfile = useAwaitProfile();

  return async ({
    firstName,
    lastName,
    userId,
  }: OfUser & { firstName: string; lastName: string }) => {
    try {
      await updateName({ firstName, lastName }).unwrap();
      return await awaitProfile(
        (profile) =>
          doStringsMatch(profile.first_name, firstName) &&
          doStringsMatch(profile.last_name, lastName),
        MAX_READS_FOR_NAME,
      );
    } catch (error) {
      logger.error(
        error instanceof PollingError
          ? 'Failed to update profile user name - max polling reached'
          : 'Update profile user onboarding name command failed',
        { userId },
      );
      throw error;
    }
  };
}

/** Gives a function that saves the customer's e-mail and ends once the profile shows it. */
export function useUpdateProfileEmail() {
  const [updateEmail] = useUpdateProfileUserOnboardingEmailMutation();
  const awaitProfile = useAwaitProfile();

  return async ({ email, userId }: OfUser & { email: string }) => {
    try {
      await updateEmail({ email }).unwrap();
      return await awaitProfile(
        (profile) => doStringsMatch(profile.email, email),
        MAX_READS_FOR_EMAIL,
      );
    } catch (error) {
      logger.error(
        error instanceof PollingError
          ? 'Timed out waiting for Profile Context to update user email'
          : 'Update profile user onboarding email command failed',
        { userId },
      );
      throw error;
    }
  };
}

/**
 * Reads the profile until it shows an answer. The cached copy shows it before the back end does, and
 * an application that is started too early would ask for it again: only fresh replies count.
 */
export function useAwaitProfile() {
  const getProfile = useLazyGetProfileUser();
  return async (isShown: (profile: ProfileUser) => boolean, maxReads: number) => {
    for (let read = 1; read <= maxReads; read += 1) {
      const profile = await getProfile().catch(() => undefined);
      if (profile && isShown(profile)) return profile;
      await delay(HALF_SEC_IN_MS);
    }
    throw new PollingError('REACHED_MAX_ITERATION');
  };
}
