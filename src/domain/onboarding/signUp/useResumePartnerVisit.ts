import { StackActions, useNavigation } from '@react-navigation/native';
import { readMember } from '@/core/api/apiErrorPredicates';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import type { Session } from '@/core/session/types';
import { useLazySelector } from '@/core/store/hooks';
import { needsPasscodeSet } from '../scopeRules';
import { useFindSubmittedApplication } from '../useFindSubmittedApplication';

/**
 * Gives a function for whoever comes back to a partner's visit that has opened their account: it goes on with what
 * they came for, and the passcode that the account lacks comes after it. Answers false to everybody else.
 */
export function useResumePartnerVisit() {
  const navigation = useNavigation();
  const getPartner = useLazySelector(selectPartner);
  const findSubmitted = useFindSubmittedApplication();

  return async (session: Session): Promise<boolean> => {
    const partner = getPartner();
    if (!partner || !needsPasscodeSet(session)) return false;
    const application = await findSubmitted(partner).catch((error: unknown) => {
      // Where this may not be asked before there is a passcode, that comes first.
      if (readMember(error, 'status') === 403) return undefined;
      throw error;
    });
    if (application?.referral_context?.partner !== partner) return false;
    const screen = 'OnboardingDetermineUserStateScreen';
    navigation.dispatch(StackActions.popTo('Onboarding', { screen }));
    return true;
  };
}
