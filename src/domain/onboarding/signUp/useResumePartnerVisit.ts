import { StackActions, useNavigation } from '@react-navigation/native';
import { readMember } from '@/core/api/apiErrorPredicates';
import { selectPartner, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, type Partner } from '@/core/products/partner';
import type { Session } from '@/core/session/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { hideErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { hasExistingPosLoanMatchingPosLoanFromLink } from '../isUserOnboarding';
import { needsPasscodeSet } from '../scopeRules';
import { useFindSubmittedApplication } from '../useFindSubmittedApplication';
import { useLazyGetOnboardingWhoAmIQuery } from '../whoAmIApi';

/**
 * Gives a function for whoever comes back to a partner's visit that has opened their account: it goes on with what
 * they came for, and the passcode that the account lacks comes after it. Answers false to everybody else.
 */
export function useResumePartnerVisit() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const getPartner = useLazySelector(selectPartner);
  const hasApplied = useHasApplied();

  return async (session: Session): Promise<boolean> => {
    const partner = getPartner();
    if (!partner || !needsPasscodeSet(session)) return false;
    const isOfVisit = await hasApplied(partner).catch((error: unknown) => {
      const status = readMember(error, 'status');
      if (status !== 401 && status !== 403) throw error;
      // Where this may not be asked before there is a passcode, that comes first, and nothing went wrong.
      dispatch(hideErrorModal());
      return false;
    });
    if (!isOfVisit) return false;
    const screen = 'OnboardingDetermineUserStateScreen';
    navigation.dispatch(StackActions.popTo('Onboarding', { screen }));
    return true;
  };
}

/** Gives a function that tells whether the customer has applied by this partner, or for the loan of its link. */
function useHasApplied() {
  const getUserId = useLazySelector(selectUserId);
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const [getWhoAmI] = useLazyGetOnboardingWhoAmIQuery();
  const findSubmitted = useFindSubmittedApplication();
  return async (partner: Partner): Promise<boolean> => {
    if (!isPosLoanFlow(partner)) {
      return (await findSubmitted(partner))?.referral_context?.partner === partner;
    }
    const posLoanId = getPosLoanId();
    if (!posLoanId) return false;
    const whoAmI = await getWhoAmI({ user_id: getUserId() }).unwrap();
    return hasExistingPosLoanMatchingPosLoanFromLink(whoAmI, posLoanId);
  };
}
