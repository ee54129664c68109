import { useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlowV2 } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoanHeld } from '@/domain/posLoan/posLoanSelectors';
import { useTimeLimit } from '@/domain/posLoan/useTimeLimit';

const logger = baseLogger.extend('Use Pos Loan Session Timeout');

/** Ends an application that takes too long. Whoever has the loan, or may have it, needs the page that says so. */
export function usePosLoanSessionTimeout() {
  const navigation = useNavigation();
  const channel = useAppSelector(selectPartnerChannel);
  const isWithoutLoan = useAppSelector(selectLoanHeld) === 'none';
  useTimeLimit(isPosLoanFlowV2(channel) && isWithoutLoan ? channel : undefined, () => {
    logger.info('Showing session expired modal for pos loan onboarding flow v2');
    navigation.navigate('PosLoanOnboarding', { screen: 'PosLoanOnboardingSessionExpiredModal' });
  });
}
