import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { RetrievePOSLoanError } from '@/domain/onboarding/onboardingErrors';
import type { LoanOrder, PosLoan } from '@/domain/posLoan/inApp/endpoints';
import {
  useLazyGetInAppLoanQuery,
  useStartInAppLoanMutation,
} from '@/domain/posLoan/inApp/inAppLoanApi';
import { isBeingTaken } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useStartLoan } from '@/domain/posLoan/inApp/loanSteps';
import { isLeft, useAwaitLoan } from '@/domain/posLoan/inApp/useAwaitLoan';

const logger = baseLogger.extend('Prequal In App Onboarding');
const orderLogger = baseLogger.extend('Pos Loan Onboarding');

/** Gives a function that asks the lender for a new loan, and keeps and gives its id. */
export function useOrderLoan() {
  const dispatch = useAppDispatch();
  const [create] = useStartInAppLoanMutation();
  return async (loan: LoanOrder) => {
    const { pos_loan } = await create(loan)
      .unwrap()
      .catch((error) => {
        if (loan.shopper_context) {
          orderLogger.error('Failed to start pos loan prequal in app flow', { error });
          logger.error('Failed to start pos loan in app application', { error });
        } else orderLogger.error('Failed to start pos loan', { error });
        throw error;
      });
    dispatch(updatePosLoanId(pos_loan.pos_loan_id));
    return pos_loan.pos_loan_id;
  };
}

/** Gives a function that reads a loan, which may be about to be made, and has it started if it isn't yet. */
export function useBeginLoan() {
  const [getLoan] = useLazyGetInAppLoanQuery();
  const awaitFirstRead = useAwaitLoan({ maxReads: 10 });
  const awaitTaking = useAwaitLoan({ maxReads: 30 });
  const startLoan = useStartLoan();
  const read = async (posLoanId: string) => {
    const { data, error } = await getLoan({ posLoanId });
    // Nobody waits for a loan that is somebody else's.
    if (isPosLoanOnboardingForbiddenUserError(error)) throw error;
    if (data) return data;
    return awaitFirstRead(posLoanId).catch((failure) => {
      // Any answer would have ended this wait, so that it isn't the lender who is slow.
      throw failure instanceof RetrievePOSLoanError ? error : failure;
    });
  };
  return async (posLoanId: string): Promise<PosLoan> => {
    const loan = await read(posLoanId).catch((error) => {
      if (!isLeft(error)) {
        logger.error('Failed to get the pos loan from the endpoint', { error, posLoanId });
      }
      throw error;
    });
    // Whoever has taken it already only waits for the lender.
    if (isBeingTaken(loan)) return awaitTaking(posLoanId, ({ state }) => state !== 'PROCESSING');
    return loan.state === 'OPEN' || loan.state === 'PROCESSING' ? startLoan(posLoanId) : loan;
  };
}
