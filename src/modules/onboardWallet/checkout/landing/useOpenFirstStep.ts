/*
 * Works out which screen a shopper sees once they have proven who they are, and opens it. choose
 * gathers the session, the profile and the enrollments and leaves the decision to chooseFirstStep;
 * the returned function then stores whether the profile is prefilled, navigates and closes the
 * sign-in. If any step of choose fails, the error reaches the caller and no screen is opened.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { useLazyGetUserEnrollmentsV2Query } from '@/core/enrollments/enrollmentQueries';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { GeneralSessionError } from '@/domain/onboarding/onboardingErrors';
import { canCallWhoAmI } from '@/domain/onboarding/scopeRules';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useClaimReferral } from '@/domain/onboarding/wallet/useReferral';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import {
  selectTamloEcomCREWLINECrossSellMode,
  updateWalletEcomIsPrefill,
} from '@/domain/wallet/tamloSlice';
import type { WalletOnboardingRoutes } from '../../routes';
import { chooseFirstStep } from './chooseFirstStep';

/** Gives a function that leads on from a proof of who the shopper is. Nothing leads back to it. */
export function useOpenFirstStep() {
  const navigation = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const getProfile = useLazyGetProfileUser();
  const { claimReferralIfUninitialized } = useClaimReferral();
  const [getEnrollments] = useLazyGetUserEnrollmentsV2Query();
  const getIsCrewline = useLazySelector(selectTamloEcomCREWLINECrossSellMode);

  // The order matters: the referral is claimed before the profile is fetched, so that the profile
  // can already hold what the claim adds.
  const choose = async () => {
    const session = await getSession();
    const isCrewline = getIsCrewline() === true;
    // The profile then tells what the shop knows. The workplace's visit is claimed on a page of its own.
    if (session && canCallWhoAmI(session) && !isCrewline) await claimReferralIfUninitialized();
    const profile = await getProfile();
    if (!session) {
      logger.error('Failed to get session.');
      throw new GeneralSessionError('Screen: WalletEcomOnboardingLandingScreen');
    }
    // unwrap turns a failed query into a rejection. Otherwise a lookup that failed could pass for
    // a shopper without enrollments, who would be asked to join again.
    const { userId } = session;
    // The token doesn't name an account that may only be emptied.
    const { enrollments } = userId
      ? await getEnrollments({ userId }).unwrap()
      : { enrollments: {} };
    const { first_name, last_name, email, home_address, pii_update_status } = profile;
    // All four are needed, and an empty string counts as missing. A profile without an email is
    // therefore incomplete, but with the status RESTRICTED the shopper still counts as known and
    // gets to confirm it.
    const isComplete = Boolean(first_name && last_name && email && home_address);
    return chooseFirstStep({
      session,
      enrollments,
      isCrewline,
      isKnown: isComplete || pii_update_status === 'RESTRICTED',
    });
  };

  return async () => {
    const step = await choose();
    // Written on each run, so a true from an earlier pass is reset when another step is chosen,
    // and written before navigating, so the next screen finds it in place.
    dispatch(updateWalletEcomIsPrefill(step === 'WalletEcomOnboardingConfirmProfileScreen'));
    if (step === 'CrewlineUserScreen') navigation.navigate(step, { isExistingUser: true });
    // None of the others takes parameters.
    else navigation.navigate(step as 'WalletStartUser');
    // Comes last: had choose failed, the sign-in would still be open and the shopper could try
    // again from there.
    exitAuthForOnboarding(navigation);
  };
}
