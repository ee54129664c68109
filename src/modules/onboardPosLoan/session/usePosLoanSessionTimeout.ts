import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlowV2 } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { THIRTY_MIN_IN_MS } from '@/core/time/timeConstants';
import { selectPosLoanStatusV2 } from '@/domain/posLoan/posLoanSelectors';

const logger = baseLogger.extend('Use Pos Loan Session Timeout');

/** Ends an application that takes too long. Whoever has the loan keeps its barcode for as long as it holds. */
export function usePosLoanSessionTimeout() {
  const navigation = useNavigation();
  const isInFlow = isPosLoanFlowV2(useAppSelector(selectPartnerChannel));
  const isAccepted = useAppSelector(selectPosLoanStatusV2) === 'ACCEPTED';
  const isTimed = isInFlow && !isAccepted;
  useEffect(() => {
    if (!isTimed) return;
    const timer = setTimeout(() => {
      logger.info('Showing session expired modal for pos loan onboarding flow v2');
      navigation.navigate('PosLoanOnboarding', { screen: 'PosLoanOnboardingSessionExpiredModal' });
    }, THIRTY_MIN_IN_MS);
    return () => clearTimeout(timer);
  }, [isTimed, navigation]);
}
