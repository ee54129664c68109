import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { getSession } from '@/core/session/getSession';
import { useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPartner } from '../onboardingProducts';
import { useAuthenticationCreateUser } from './useAuthenticationCreateUser';
import { useUserStart } from './useUserStart';

/**
 * Gives a function that makes a user of whoever signs up, for what the onboarding is for at that
 * moment. It answers true when the customer must prove an e-mail instead.
 */
export function useHandleStartUserAuth() {
  const { partner } = useGetPartner();
  const getUserId = useLazySelector(selectUserId);
  const getProductIntent = useLazySelector(selectProductIntent);
  const createUser = useAuthenticationCreateUser();
  const { awaitUserId, orProveEmail } = useUserStart();

  const startUser = async () => {
    if (!getUserId()) {
      await createUser({
        force_create_user: partner !== undefined,
        product_intent: getProductIntent(),
      });
    }
    await awaitUserId(await getSession());
  };
  return { handleStartUserAuth: () => orProveEmail(startUser, partner) };
}
