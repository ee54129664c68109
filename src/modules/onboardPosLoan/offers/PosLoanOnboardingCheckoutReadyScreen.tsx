/*
 * Shows that checkout can go on, and leaves the onboarding when the shopper continues. Gaining
 * focus stops the completion timer, without waiting for a press.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CheckoutReadyPage } from '@/components/posLoan/offers/CheckoutReadyPage';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';

/** The loan is there; the order waits in the partner's page. */
export function PosLoanOnboardingCheckoutReadyScreen() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const { stopManualTimeTracking } = useTimeTracker();
  // The callback is memoised because useFocusEffect runs again whenever it gets a new function,
  // which would otherwise be on each render.
  useFocusEffect(
    useCallback(() => {
      stopManualTimeTracking('PayLaterCompletion');
    }, [stopManualTimeTracking]),
  );
  return <CheckoutReadyPage onContinue={() => exitOnboarding()} />;
}
