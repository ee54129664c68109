import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { baseLogger } from '@/core/logger/baseLogger';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PREQUAL_LOAN_MAX_AMT } from '@/domain/posLoan/endpoints';
import type { LoanOrder, PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useStartInAppLoanMutation } from '@/domain/posLoan/inApp/inAppLoanApi';
import { useStartLoan } from '@/domain/posLoan/inApp/loanSteps';
import { isLeft, useAwaitLoan } from '@/domain/posLoan/inApp/useAwaitLoan';
import { useNextLoanPage } from '../useNextLoanPage';
import { useStartLoanApplication } from './useStartLoanApplication';
import './strings';

interface Props {
  task: () => Promise<unknown>;
  testID: string;
}

/** The app works here. What can't go on says so, and can be tried again or left. */
const StartPage = (props: Props) => (
  <WaitingStep
    {...props}
    productType={PRODUCT_TYPES.VANTU_POS_LOAN}
    failedTitle={templateTs1('posLoanStartFailedTitle')}
  />
);

/** Begins with a loan that a shop or who stands at its till has ordered, and goes on wherever it stands. */
export function StartPosLoanApplicationScreen() {
  const getOnboarding = useLazySelector(selectOnboardingState);
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const { openNext } = useNextLoanPage();
  const startApplication = useStartLoanApplication();
  const orderAtTill = () => {
    const { posLoanLoanAmount: loan_amount, partner } = getOnboarding();
    if (!loan_amount || partner !== Partner.GROVANE_SHOPPER_LOAN_INSTORE)
      throw new Error('There is no loan to begin with');
    return order({ loan_amount, partner }, 'Failed to start pos loan');
  };
  const start = async () => {
    // Ends on the page that tells how the application went.
    startTimeTracking({ key: 'PosLoanCompletion', stopManually: true });
    const loan = await begin(getOnboarding().posLoanId || (await orderAtTill()));
    if (loan.state === 'STARTED' && !loan.verified_user) await startApplication(loan);
    else openNext(loan);
  };
  return <StartPage task={start} testID="start-pos-loan" />;
}

const logger = baseLogger.extend('Prequal In App Onboarding');

/** Asks the lender how much the customer could borrow, unless that was asked before. */
export function StartPrequalInAppApplicationScreen() {
  const getOnboarding = useLazySelector(selectOnboardingState);
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const { navigation, openNext } = useNextLoanPage();

  const ask = () =>
    order(
      {
        loan_amount: getOnboarding().posLoanLoanAmount || PREQUAL_LOAN_MAX_AMT,
        shopper_context: 'VANTU_APP_SPENDING_POWER_CARD',
        partner: Partner.GROVANE_SHOPPER_POS_LOAN_PREQUAL,
      },
      'Failed to start pos loan in app application',
    );
  const start = async () => {
    const loan = await begin(getOnboarding().posLoanId || (await ask()));
    if (loan.state !== 'STARTED' && loan.state !== 'DECLINED') return openNext(loan);
    navigation.navigate(
      loan.state === 'STARTED' && loan.verified_user
        ? 'PosLoanPrequalEligibilityCheckScreen'
        : 'PosLoanInAppPrequalDeniedScreen',
    );
  };
  return <StartPage task={start} testID="start-prequal-in-app" />;
}

/** Gives a function that asks the lender for a new loan, and keeps and gives its id. */
function useOrderLoan() {
  const dispatch = useAppDispatch();
  const [create] = useStartInAppLoanMutation();
  return async (loan: LoanOrder, failure: string) => {
    const { pos_loan } = await create(loan)
      .unwrap()
      .catch((error) => {
        logger.error(failure, { error });
        throw error;
      });
    dispatch(updatePosLoanId(pos_loan.pos_loan_id));
    return pos_loan.pos_loan_id;
  };
}

/** Gives a function that reads a loan, which may be about to be made, and has it started if it isn't yet. */
function useBeginLoan() {
  const awaitFirstRead = useAwaitLoan({ maxReads: 10 });
  const startLoan = useStartLoan();
  return async (posLoanId: string): Promise<PosLoan> => {
    const loan = await awaitFirstRead(posLoanId).catch((error) => {
      if (!isLeft(error)) {
        logger.error('Failed to get the pos loan from the endpoint', { error, posLoanId });
      }
      throw error;
    });
    return loan.state === 'OPEN' || loan.state === 'PROCESSING' ? startLoan(posLoanId) : loan;
  };
}
