import type { AppDispatch } from '@/core/store/createStore';
import type { PosLoanApplication, PosLoanState } from './endpoints';
import { loanTaken } from './loansInTab';
import { updateMayHaveLoan } from './posLoanOnboardingSlice';

/**
 * Keeps which loan the shopper may have, for all ways out to ask: from the press that takes it until the lender
 * says what became of it, also when the page is loaded anew. None once it's known that it wasn't lent.
 */
export const noteTaking = (loanId: string | undefined) => (dispatch: AppDispatch) => {
  if (loanId) loanTaken.keep(loanId);
  else loanTaken.forget();
  dispatch(updateMayHaveLoan(loanId !== undefined));
};

/** In between the lender works, or asks for a code first. */
const ENDS: PosLoanState[] = ['APPROVED', 'DECLINED', 'WITHDRAWN', 'EXPIRED', 'FAILED'];

export const noteOutcome =
  ({ application_id, state }: PosLoanApplication) =>
  (dispatch: AppDispatch) => {
    if (state === 'ACCEPTED') dispatch(noteTaking(application_id));
    else if (ENDS.includes(state)) dispatch(noteTaking(undefined));
  };
