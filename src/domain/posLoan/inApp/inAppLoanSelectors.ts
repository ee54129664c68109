import { createSelector } from '@reduxjs/toolkit';
import { selectOnboardingState, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import type { RootState } from '@/core/store/rootReducer';
import { getSelectedOffer } from '../posLoanOffers';
import { getInAppLoan, getInAppLoanPaymentMethods } from './inAppLoanApi';
import { findPayingAccount, toLoanAccounts } from './loanAccounts';

const ofLoan = (state: RootState) => ({ posLoanId: selectPosLoanId(state) ?? '' });

/** The loan as last read, which all its pages share. */
export const selectInAppLoan = (state: RootState) => getInAppLoan.select(ofLoan(state))(state).data;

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
