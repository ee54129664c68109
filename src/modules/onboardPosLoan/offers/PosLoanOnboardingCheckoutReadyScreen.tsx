import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CheckoutReadyPage } from '@/components/posLoan/offers/CheckoutReadyPage';
import { useLoader } from '@/core/loader/useLoader';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectPosLoanApplicationSelectedOfferV2 } from '@/domain/posLoan/posLoanSelectors';
import {
  approvedWith,
  usePosLoanExitOnboardingV2,
} from '@/domain/posLoan/usePosLoanExitOnboardingV2';

/** The loan is there; the order waits in the partner's page. */
export function PosLoanOnboardingCheckoutReadyScreen() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { isLoading } = useGetPosLoanQuery({ posLoanId }, { skip: !posLoanId });
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const { stopManualTimeTracking } = useTimeTracker();
  useLoader({ isLoading, variant: 'opaque' });
  useFocusEffect(
    useCallback(() => {
      stopManualTimeTracking('PayLaterCompletion');
    }, [stopManualTimeTracking]),
  );
  return <CheckoutReadyPage onContinue={() => exitOnboarding(approvedWith(offer))} />;
}
