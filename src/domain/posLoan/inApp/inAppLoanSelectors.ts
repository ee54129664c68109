import { createSelector } from '@reduxjs/toolkit';
import { isReplyLost } from '@/core/api/lostReply';
import { selectOnboardingState, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlow } from '@/core/products/partner';
import type { RootState } from '@/core/store/rootReducer';
import { getSelectedOffer } from '../posLoanOffers';
import type { LoanHeld } from '../posLoanSelectors';
import type { PosLoan } from './endpoints';
import { getInAppLoan, getInAppLoanPaymentMethods, inAppLoanCommands } from './inAppLoanApi';
import { findPayingAccount, toLoanAccounts } from './loanAccounts';

const ofLoan = (state: RootState) => ({ posLoanId: selectPosLoanId(state) ?? '' });

/** The loan as last read, which all its pages share. */
export const selectInAppLoan = (state: RootState) => getInAppLoan.select(ofLoan(state))(state).data;

/** The lender works on what the customer has taken. Before its approval a loan has no offers. */
export const isBeingTaken = ({ state, offers = [] }: PosLoan) =>
  state === 'PROCESSING' && offers.length > 0;

/** With what the customer would leave. After a lost reply the loan stands as it did. */
export function selectInAppLoanHeld(state: RootState): LoanHeld {
  const loan = selectInAppLoan(state);
  if (loan?.state === 'ACCEPTED') return isPosLoanInStoreFlow(loan.partner) ? 'barcode' : 'loan';
  return loan && isPerhapsLent(state, loan) ? 'maybe' : 'none';
}

/** The lender may still lend it to whoever has taken it. */
export const isPerhapsLent = (state: RootState, loan: PosLoan): boolean =>
  isBeingTaken(loan) ||
  (['APPROVED', 'PROCESSING'].includes(loan.state) && mayBeTaken(state, loan.pos_loan_id));

const selectAcceptance = (fixedCacheKey: string) =>
  inAppLoanCommands.endpoints.acceptInAppLoan.select({ fixedCacheKey, requestId: undefined });

/** An acceptance was sent, and the lender hasn't refused it. */
export function mayBeTaken(state: RootState, posLoanId: string): boolean {
  const { status, error } = selectAcceptance(posLoanId)(state);
  return status === 'rejected' ? isReplyLost(error) : status !== 'uninitialized';
}

/** The customer took it since the app was opened. */
export const wasTakenHere = (state: RootState, posLoanId: string): boolean =>
  selectAcceptance(posLoanId)(state).status !== 'uninitialized';

/** The offer that was chosen; of a loan that was taken, the lender knows it too. */
export const selectInAppLoanOffer = (state: RootState) => {
  const loan = selectInAppLoan(state);
  const { posLoanOfferId } = selectOnboardingState(state);
  return getSelectedOffer(posLoanOfferId ?? loan?.selected_offer_id, loan?.offers);
};

/** What the customer has that could pay the loan; absent until it's loaded. */
export const selectInAppLoanAccounts = createSelector(
  [(state: RootState) => getInAppLoanPaymentMethods.select(ofLoan(state))(state).data],
  (reply) => reply && toLoanAccounts(reply.payment_methods),
);

/** What pays: what the customer chose, if the offer takes it, or else what suits it best. */
export const selectPayingAccount = createSelector(
  [
    selectInAppLoanOffer,
    selectInAppLoanAccounts,
    (state: RootState) => selectOnboardingState(state).posLoanPaymentMethodAccountId,
  ],
  findPayingAccount,
);
