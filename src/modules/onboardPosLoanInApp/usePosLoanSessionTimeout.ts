import { CommonActions, useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { useTimeLimit } from '@/domain/posLoan/useTimeLimit';

const logger = baseLogger.extend('Use Pos Loan Session Timeout');

/** While the lender works, or waits for the answer to its text message, and once the loan can be spent. */
const UNTIMED = ['PROCESSING', 'FACTA', 'ACCEPTED'];

/** Ends a shopper's application that takes too long. Who asks in the app what they could borrow has time. */
export function usePosLoanSessionTimeout() {
  const navigation = useNavigation();
  const partner = useAppSelector(selectPartner);
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  // It stays known for as long as any of its pages is open.
  const { data: loan } = useGetInAppLoanQuery({ posLoanId }, { skip: !posLoanId });
  const isTimed = isPosLoanFlow(partner) && !(loan && UNTIMED.includes(loan.state));
  useTimeLimit(isTimed ? partner : undefined, () => {
    logger.info('Showing session expired modal for pos loan onboarding flow');
    navigation.dispatch(
      CommonActions.navigate('OnboardingPosLoanStack', {
        screen: 'PosLoanOnboardingSessionExpiredModal',
      }),
    );
  });
}
