import type { AppDispatch } from '@/core/store/createStore';
import type { PosLoanApplication } from './endpoints';
import { loanTaken } from './loansInTab';
import { updateMayHaveLoan } from './posLoanOnboardingSlice';

/** The lender works on nothing that was sent. */
export const isDecided = ({ state }: PosLoanApplication) =>
  state !== 'PROCESSING' && state !== 'PENDING_DECISION';

/**
 * Keeps whether the shopper may have the loan, which all ways out ask: from the press that takes it until the
 * application says what became of it, also when the page is loaded anew.
 */
export const noteTaking = (loanId: string, mayHaveLoan: boolean) => (dispatch: AppDispatch) => {
  if (mayHaveLoan) loanTaken.keep(loanId);
  else loanTaken.forget();
  dispatch(updateMayHaveLoan(mayHaveLoan));
};

export const noteDecision = (application: PosLoanApplication) => (dispatch: AppDispatch) => {
  if (!isDecided(application)) return;
  dispatch(noteTaking(application.application_id, application.state === 'ACCEPTED'));
};
