import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { CheckoutReadyPage } from '@/components/posLoan/offers/CheckoutReadyPage';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLeaveLoan } from '../useLeaveLoan';
import './strings';

/** The loan is there; the order waits in the shop's page. */
export function PosLoanOnboardingCheckoutReadyScreen() {
  const leave = useLeaveLoan();
  const { stopManualTimeTracking } = useTimeTracker();
  const runAlone = useOneAtATime();
  useFocusEffect(
    useCallback(() => stopManualTimeTracking('PosLoanCompletion'), [stopManualTimeTracking]),
  );
  return (
    <LoadedLoan>
      {() => (
        <CheckoutReadyPage
          onContinue={() => runAlone(leave)}
          buttonText={templateTs1('posLoanOnboardingCheckoutReadyButton')}
          smallPrint={templateTs1('posLoanOnboardingPoweredByMasterCard')}
        />
      )}
    </LoadedLoan>
  );
}
