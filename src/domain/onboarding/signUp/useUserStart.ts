import { is409ErrorWithEmail } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { PollingError } from '@/core/polling/PollingError';
import { hasUserId } from '@/core/session/accessToken';
import { refreshSessionWithPredicate } from '@/core/session/refreshSessionWithPredicate';
import type { Session } from '@/core/session/types';
import { useAppDispatch } from '@/core/store/hooks';
import { updateLoginEmail } from '@/core/store/slices/loginSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useAuthenticationCommandStartEmailOwnershipMutation } from '@/domain/authUser/authUserCommands';
import { AuthenticationCreateUserError, GeneralSessionError } from '../onboardingErrors';

const logger = baseLogger.extend('Onboarding');

/** So many tokens may go by until one names the user. */
const MAX_REFRESHES = 20;

/** What the ways to make a user of whoever has proven a phone number have in common. */
export function useUserStart() {
  const dispatch = useAppDispatch();
  const [startEmailOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();

  /** Ends once the session says who the user is. */
  const awaitUserId = async (session: Session | undefined) => {
    if (!session) throw new GeneralSessionError('Failed to get session');
    const refreshed = await refreshSessionWithPredicate(session, MAX_REFRESHES, hasUserId);
    if (!refreshed?.userId) throw new GeneralSessionError('Failed to refresh session');
    dispatch(updateUserId(refreshed.userId));
  };

  /** Answers true when an account has the customer's e-mail, which they must prove instead. */
  const orProveEmail = async (start: () => Promise<void>, partner?: string): Promise<boolean> => {
    logger.info('handle start user auth');
    try {
      await start();
      return false;
    } catch (error) {
      const email = emailOfAccount(error);
      if (!email) {
        logger.error(describe(error), { error, partner });
        throw error;
      }
      await startEmailOwnership({ email }).unwrap();
      dispatch(updateLoginEmail(email));
      dispatch(updateTamloGrvPoweredAuthFlow({ isInFlow: true }));
      return true;
    }
  };
  return { awaitUserId, orProveEmail };
}

const emailOfAccount = (error: unknown) =>
  error instanceof AuthenticationCreateUserError && is409ErrorWithEmail(error.originalError)
    ? error.originalError.data.email
    : undefined;

function describe(error: unknown): string {
  if (error instanceof AuthenticationCreateUserError) return 'Failed to create user.';
  if (error instanceof GeneralSessionError) return error.message;
  if (error instanceof PollingError) {
    return error.queryError?.status === 404
      ? 'Reached max polls when trying to create new user'
      : 'Creating new user on start user auth failed';
  }
  return 'Failed to start user auth with unknown error';
}
