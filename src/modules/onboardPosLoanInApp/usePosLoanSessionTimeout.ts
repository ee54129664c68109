import { CommonActions, useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { selectInAppLoanHeld } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useTimeLimit } from '@/domain/posLoan/useTimeLimit';

const logger = baseLogger.extend('Use Pos Loan Session Timeout');

/** While the lender works, or waits for the answer to its text message. */
const UNTIMED = ['PROCESSING', 'FACTA'];

/**
 * Ends a shopper's application that takes too long, unless they have the loan, or may have it. Who asks in the app
 * what they could borrow has time.
 */
export function usePosLoanSessionTimeout() {
  const navigation = useNavigation();
  const partner = useAppSelector(selectPartner);
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  // It stays known for as long as any of its pages is open.
  const { data: loan } = useGetInAppLoanQuery({ posLoanId }, { skip: !posLoanId });
  const isWithoutLoan = useAppSelector(selectInAppLoanHeld) === 'none';
  const isTimed =
    isPosLoanFlow(partner) && isWithoutLoan && !(loan && UNTIMED.includes(loan.state));
  useTimeLimit(isTimed ? partner : undefined, () => {
    logger.info('Showing session expired modal for pos loan onboarding flow');
    navigation.dispatch(
      CommonActions.navigate('OnboardingPosLoanStack', {
        screen: 'PosLoanOnboardingSessionExpiredModal',
      }),
    );
  });
}
