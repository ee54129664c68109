import type { RouteProp } from '@react-navigation/native';
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { isPosLoanInStoreFlow, isPosLoanPrequalFlow, type Partner } from '@/core/products/partner';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { PREQUAL_LOAN_MAX_AMT } from '@/domain/posLoan/endpoints';
import type { LoanOrder } from '@/domain/posLoan/inApp/endpoints';
import { useFindLoansAtTill } from '@/domain/posLoan/inApp/loansAtTill';
import { inAppLoanAtTill } from '@/domain/posLoan/loansInTab';
import type { InAppLoanRoutes } from '../routes';
import { useNextLoanPage } from '../useNextLoanPage';
import { StartPage } from './StartPage';
import { useBeginLoan, useOrderLoan } from './useBeginLoan';
import { useStartLoanApplication } from './useStartLoanApplication';

type Props = { route: RouteProp<InAppLoanRoutes, 'StartPosLoanApplicationScreen'> };

/**
 * Begins with a loan that a shop has ordered, or orders what the customer came for, and goes on wherever it stands.
 * At a till nobody takes a second loan by coming back to the first.
 */
export function StartPosLoanApplicationScreen({ route }: Props) {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectOnboardingState);
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const findLoansAtTill = useFindLoansAtTill();
  const { navigation, openNext, openError } = useNextLoanPage();
  const startApplication = useStartLoanApplication();
  const start = async () => {
    // Ends on the page that tells how the application went.
    startTimeTracking({ key: 'PosLoanCompletion', stopManually: true });
    const { posLoanId, partner, posLoanLoanAmount } = getOnboarding();
    if (!posLoanId && isPosLoanInStoreFlow(partner)) {
      const [held] = route.params?.isAnother ? [] : await findLoansAtTill();
      if (held) dispatch(updatePosLoanId(held.posLoanId));
      if (held?.barcode) {
        return navigation.navigate('PosLoanInStoreBarcodeScreen', { isFoundAgain: true });
      }
      if (!held && !posLoanLoanAmount) {
        return navigation.navigate('PosLoanInStoreLoanAmountScreen');
      }
    }
    const wanted = toOrder(partner, posLoanLoanAmount);
    const loanId = getOnboarding().posLoanId || (wanted && (await order(wanted)));
    if (!loanId) return openError(new Error('There is no loan to begin with'));
    const loan = await begin(loanId);
    if (loan.state === 'STARTED' && !loan.verified_user) await startApplication(loan);
    else openNext(loan);
  };
  /** Before them, somebody else may have borrowed in this tab. */
  const startAsNewcomer = (error: unknown) => {
    const isOfTab = inAppLoanAtTill.read() === getOnboarding().posLoanId;
    if (!isOfTab || !isPosLoanOnboardingForbiddenUserError(error)) throw error;
    inAppLoanAtTill.forget();
    dispatch(updatePosLoanId(''));
    return start();
  };
  return <StartPage task={() => start().catch(startAsNewcomer)} testID="start-pos-loan" />;
}

/** Online the shop orders the loan, with what is bought. */
function toOrder(partner?: Partner, loanAmount?: string): LoanOrder | undefined {
  if (partner && isPosLoanPrequalFlow(partner)) {
    return { partner, loan_amount: loanAmount || PREQUAL_LOAN_MAX_AMT };
  }
  return partner && isPosLoanInStoreFlow(partner) && loanAmount
    ? { partner, loan_amount: loanAmount }
    : undefined;
}
