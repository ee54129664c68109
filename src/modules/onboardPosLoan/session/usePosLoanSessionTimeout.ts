import { useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlowV2 } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { selectPosLoanStatusV2 } from '@/domain/posLoan/posLoanSelectors';
import { useTimeLimit } from '@/domain/posLoan/useTimeLimit';

const logger = baseLogger.extend('Use Pos Loan Session Timeout');

/** Ends an application that takes too long. Whoever has the loan keeps its barcode for as long as it holds. */
export function usePosLoanSessionTimeout() {
  const navigation = useNavigation();
  const channel = useAppSelector(selectPartnerChannel);
  const isAccepted = useAppSelector(selectPosLoanStatusV2) === 'ACCEPTED';
  useTimeLimit(isPosLoanFlowV2(channel) && !isAccepted ? channel : undefined, () => {
    logger.info('Showing session expired modal for pos loan onboarding flow v2');
    navigation.navigate('PosLoanOnboarding', { screen: 'PosLoanOnboardingSessionExpiredModal' });
  });
}
