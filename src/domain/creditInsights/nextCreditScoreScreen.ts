import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ProfileUser } from '@/core/profile/types';
import { useLazySelector } from '@/core/store/hooks';
import {
  openOnboardingRoute,
  replaceByOnboardingRoute,
} from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import {
  selectCreditScoreOnboardingApplicationId,
  selectCreditScoreOnboardingDOB,
  selectCreditScoreOnboardingSSN,
  selectIsCreditScoreCrossSellFlow,
} from './creditScoreOnboardingSlice';

type Question = {
  isOpen: (profile?: ProfileUser) => boolean;
  screen: string;
  /** Where it is answered, unless that is the screen itself. */
  answeredOn?: string;
};

const IDENTITY = 'CreditScoreOnboardingIdentityScreen';
const REVIEW = 'CreditScoreOnboardingReviewScreen';

const QUESTIONS: Question[] = [
  {
    isOpen: (profile) => !profile?.first_name || !profile.last_name,
    screen: 'FirstLastNameScreen',
  },
  { isOpen: (profile) => !profile?.email, screen: 'EmailScreen' },
  {
    isOpen: (profile) => !profile?.home_address,
    screen: 'CreditScoreOnboardingHomeAddressSearchScreen',
    answeredOn: 'CreditScoreOnboardingConfirmHomeAddressScreen',
  },
  { isOpen: (profile) => !profile?.last_four_ssn || !profile.dob, screen: IDENTITY },
];

type Applicant = { applicationId?: string; profile?: ProfileUser; currentScreen?: string };

/** The next screen of somebody whose profile is filled in question by question. */
export function determineCreditScoreKYCState({ applicationId, profile, currentScreen }: Applicant) {
  if (!applicationId) return { name: 'OnboardingFrontDoorScreen' };
  if (profile?.pii_update_status === 'RESTRICTED') {
    return { name: 'CreditScoreOnboardingExistingUserScreen' };
  }
  const next = QUESTIONS.find(
    // The profile may not show yet what was answered a moment ago.
    ({ isOpen, screen, answeredOn = screen }) => answeredOn !== currentScreen && isOpen(profile),
  );
  return { name: next?.screen ?? REVIEW };
}

type Customer = { applicationId?: string; dob?: string; ssn?: string };

/** The same for customers of another product, of whom only the identity isn't known. */
export function determineCreditScoreCrossSellKYCState({ applicationId, dob, ssn }: Customer) {
  if (!applicationId) return { name: 'CrossSell', params: { screen: 'ActivateCreditInsights' } };
  return { name: 'InAppOnboarding', params: { screen: dob && ssn ? REVIEW : IDENTITY, pop: true } };
}

/** Gives a function that leads on from a screen, by what the customer has told up to then. */
export function useOpenNextCreditScoreScreen(currentScreen?: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const getApplicationId = useLazySelector(selectCreditScoreOnboardingApplicationId);
  const getIsCrossSell = useLazySelector(selectIsCreditScoreCrossSellFlow);
  const getDob = useLazySelector(selectCreditScoreOnboardingDOB);
  const getSsn = useLazySelector(selectCreditScoreOnboardingSSN);
  const getProfile = useLazyGetProfileUser();

  return async ({ isReplaced = false } = {}) => {
    const applicationId = getApplicationId();
    const route = getIsCrossSell()
      ? determineCreditScoreCrossSellKYCState({ applicationId, dob: getDob(), ssn: getSsn() })
      : determineCreditScoreKYCState({
          applicationId,
          profile: await getProfile({ hasAnswers: currentScreen !== undefined }),
          currentScreen,
        });
    if (isReplaced) replaceByOnboardingRoute(navigation, route);
    else openOnboardingRoute(navigation, route);
  };
}
