import { is409ErrorWithEmail } from '@/core/api/apiErrorPredicates';
import { useAuthenticationCommandStartEmailOwnershipMutation } from '@/core/authUser/authUserCommands';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { PollingError } from '@/core/polling/PollingError';
import { hasUserId } from '@/core/session/accessToken';
import { getSession } from '@/core/session/getSession';
import { refreshSessionWithPredicate } from '@/core/session/refreshSessionWithPredicate';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateLoginEmail } from '@/core/store/slices/loginSlice';
import { selectUserId, updateUserId } from '@/core/store/slices/userSlice';
import { AuthenticationCreateUserError, GeneralSessionError } from '../onboardingErrors';
import { useGetPartner } from '../onboardingProducts';
import { useAuthenticationCreateUser } from './useAuthenticationCreateUser';

const logger = baseLogger.extend('Onboarding');

/** Ten seconds. */
const MAX_REFRESHES = 20;

/**
 * Gives a function that makes a user of whoever has proven a phone number, and ends once the session
 * says so. It answers true when an account has the customer's e-mail, which they must prove instead.
 */
export function useHandleStartUserAuth() {
  const dispatch = useAppDispatch();
  const { partner } = useGetPartner();
  const getUserId = useLazySelector(selectUserId);
  const getProductIntent = useLazySelector(selectProductIntent);
  const createUser = useAuthenticationCreateUser();
  const [startEmailOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();

  const startUser = async () => {
    if (!getUserId()) {
      await createUser({
        force_create_user: partner !== undefined,
        product_intent: getProductIntent(),
      });
    }
    const session = await getSession();
    if (!session) throw new GeneralSessionError('Failed to get session');
    const refreshed = await refreshSessionWithPredicate(session, MAX_REFRESHES, hasUserId);
    if (!refreshed?.userId) throw new GeneralSessionError('Failed to refresh session');
    dispatch(updateUserId(refreshed.userId));
  };

  const handleStartUserAuth = async (): Promise<boolean> => {
    logger.info('handle start user auth');
    try {
      await startUser();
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
  return { handleStartUserAuth };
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
