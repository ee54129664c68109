import type { RootState } from '@/core/store/rootReducer';
import type { EnrollmentKey } from './Enrollments';
import { getActiveEnrollmentId, getEnrollmentId } from './enrollmentRules';
import { selectEnrollments } from './enrollmentSelectors';

/** Each gives nothing when the customer lacks the product. */
const makeSelectId = (key: EnrollmentKey) => (state: RootState) =>
  getEnrollmentId(selectEnrollments(state)?.[key]);

const makeSelectActiveId = (key: EnrollmentKey) => (state: RootState) =>
  getActiveEnrollmentId(selectEnrollments(state)?.[key]);

/** The account of the pay-later loans made in the partner's checkout. */
export const selectLoansAccountId = makeSelectId('vantu_partner_pos_loan');
export const selectCreditInsightsId = makeSelectId('vantu_credit_insights');
export const selectWirelessEnrollmentId = makeSelectId('tamlo_wireless');
export const selectInvestEnrollmentId = makeSelectId('vantu_invest');
export const selectCryptoEnrollmentId = makeSelectId('vantu_crypto');
export const selectCreditCardEnrollmentId = makeSelectId('vantu_credit_card');
export const selectActiveWalletId = makeSelectActiveId('vantu_wallet');
export const selectActiveCashAdvanceAccountIdFromEnrollment =
  makeSelectActiveId('vantu_cash_advance');

/** The ids of all credit builder accounts in one text, separated by commas. */
export const selectCreditBuilderIds = (state: RootState): string | undefined => {
  const entry = selectEnrollments(state)?.vantu_credit_builder;
  return (
    (entry &&
      [entry]
        .flat()
        .map(({ id }) => id)
        .join(',')) ||
    undefined
  );
};
