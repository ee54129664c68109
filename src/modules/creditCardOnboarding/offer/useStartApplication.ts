import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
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

/** Runs what a button does once at a time, and tells whether it is under way. */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  const runAlone = useOneAtATime();
  const run = (task: () => Promise<unknown>) =>
    runAlone(async () => {
      setIsBusy(true);
      try {
        await task();
      } finally {
        setIsBusy(false);
      }
    });
  return { isBusy, run };
}
