import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { decisionOf } from '@/domain/creditCard/application/decisionRoutes';
import { useCreateApplicationIfNeeded } from '@/domain/creditCard/application/useCreditCardApplication';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';

/** Begins the application and opens its first question, or goes on where an earlier one stands. */
export function useStartApplication() {
  const navigation = useNavigation<NavigationProp<CreditCardInAppOnboardingRoutes>>();
  const createApplicationIfNeeded = useCreateApplicationIfNeeded();
  const getProfile = useLazySelector(selectProfileUser);
  const showDecision = useShowDecision('CreditCardInAppOnboarding');
  return async () => {
    const { application } = await createApplicationIfNeeded();
    const isToBeAnswered = ['STARTED', 'IDV_STEP_UP_REQUIRED'].includes(application.state);
    if (!isToBeAnswered) return showDecision(decisionOf(application));
    navigation.navigate(
      getProfile()?.pii_update_status === 'OPEN'
        ? 'CreditCardInAppOnboardingProfileInfoNonKycScreen'
        : 'CreditCardInAppOnboardingVerifySSNScreen',
    );
  };
}
