import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useCreateApplicationIfNeeded } from '@/domain/creditCard/application/useCreditCardApplication';
import type { CreditCardInAppOnboardingRoutes } from '../routes';

/** Begins the application, or goes on with one that waits for its applicant, and opens the first question. */
export function useStartApplication() {
  const navigation = useNavigation<NavigationProp<CreditCardInAppOnboardingRoutes>>();
  const createApplicationIfNeeded = useCreateApplicationIfNeeded();
  const getProfile = useLazySelector(selectProfileUser);
  return async () => {
    await createApplicationIfNeeded();
    navigation.navigate(
      getProfile()?.pii_update_status === 'OPEN'
        ? 'CreditCardInAppOnboardingProfileInfoNonKycScreen'
        : 'CreditCardInAppOnboardingVerifySSNScreen',
    );
  };
}
