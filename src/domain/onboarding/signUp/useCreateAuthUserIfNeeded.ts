import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import type { ProductType } from '@/core/products/productTypes';
import { hasUserId } from '@/core/session/accessToken';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { GeneralSessionError } from '../onboardingErrors';
import { useGetPartner } from '../onboardingProducts';
import { useAuthenticationCreateUser } from './useAuthenticationCreateUser';
import { useUserStart } from './useUserStart';

/**
 * Gives a function for products that sign customers up themselves: it goes by the token alone, which
 * may have a user already. It answers true when the customer must prove an e-mail instead.
 */
export function useCreateAuthUserIfNeeded() {
  const { partner } = useGetPartner();
  const partnerChannel = useAppSelector(selectPartnerChannel);
  const partnerOrChannel = partner ?? partnerChannel;
  const createUser = useAuthenticationCreateUser();
  const { awaitUserId, orProveEmail } = useUserStart();

  return ({ productIntent }: { productIntent?: ProductType }) =>
    orProveEmail(async () => {
      const session = await getSession();
      if (!session) throw new GeneralSessionError('Failed to get session');
      if (!hasUserId(session.token)) {
        await createUser({
          force_create_user: partnerOrChannel !== undefined,
          product_intent: productIntent,
        });
      }
      await awaitUserId(session);
    }, partnerOrChannel);
}
