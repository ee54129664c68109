/*
 * Reads credit builder accounts and activity cards out of the query cache. Everything about
 * accounts starts from selectAllCreditBuilderPockets, and the other selectors narrow its list to
 * one account, to the closed ones or to a single figure. None of them sends a request, so the
 * matching query must have run with the same arguments; until then the lists are empty and no
 * account is found.
 */
import { createSelector } from '@reduxjs/toolkit';
import { readDate } from '@/core/dates/readDate';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { sumDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import { creditBuilderPocketsApi } from './creditBuilderPocketsApi';
import type { CreditBuilderPocket } from './endpoints';

const { endpoints } = creditBuilderPocketsApi;
const statusOf = (pocket?: CreditBuilderPocket) => pocket?.credit_builder_loan_terms?.loan_status;

/** Like all of these it takes the ids of the customer's enrollment in one text. */
export const selectAllCreditBuilderPockets = sharedSelector((pocketIds: string) => {
  // Made here, outside the returned function, because select() builds a new selector on each call.
  const select = endpoints.getCreditBuilderPockets.select({ pocketIds });
  // A shared constant stands in for missing data, as a fresh [] would be a new reference each time
  // and make the selectors built on this one compute again.
  return (state: RootState) => select(state).data ?? EMPTY_ARRAY;
});

export const selectCreditBuilderPocket = sharedSelector((pocketIds: string, pocketId: string) =>
  createSelector([selectAllCreditBuilderPockets(pocketIds)], (pockets) =>
    findPocket(pockets, pocketId),
  ),
);

/** The account that every screen shows: the active one, else the last. */
export const selectDefaultCreditBuilderPocket = sharedSelector((pocketIds: string) =>
  createSelector(
    [selectAllCreditBuilderPockets(pocketIds)],
    (pockets) => pockets.find((pocket) => statusOf(pocket) === 'ACTIVE') ?? pockets.at(-1),
  ),
);

/**
 * Sorts descending: an account opened in March comes before one opened in January of that year. If
 * either date is missing, 0 treats the two as equal. The sort below works on the array that filter
 * made, so the cached list isn't changed.
 */
const openedLater = (one: CreditBuilderPocket, other: CreditBuilderPocket) =>
  one.creation_date && other.creation_date
    ? readDate(other.creation_date).getTime() - readDate(one.creation_date).getTime()
    : 0;

/** Canceled and completed accounts, the newest first. */
export const selectInactiveCreditBuilderPockets = sharedSelector((pocketIds: string) =>
  createSelector([selectAllCreditBuilderPockets(pocketIds)], (pockets) =>
    pockets
      .filter((pocket) => ['CANCELED', 'COMPLETED'].includes(statusOf(pocket) ?? ''))
      .sort(openedLater),
  ),
);

/**
 * The default account may itself be closed, when none is active. With A canceled and B completed,
 * the default is B, which is already among the inactive; the test for ACTIVE keeps it from being
 * listed twice.
 */
export const selectActiveInactiveCreditBuilderPockets = sharedSelector((pocketIds: string) =>
  createSelector(
    [selectDefaultCreditBuilderPocket(pocketIds), selectInactiveCreditBuilderPockets(pocketIds)],
    (pocket, inactive) =>
      pocket && statusOf(pocket) === 'ACTIVE' ? [pocket, ...inactive] : [...inactive],
  ),
);

const makeSelectByPayout = (test: (payoutStatus?: string) => boolean) =>
  sharedSelector((pocketIds: string) =>
    createSelector([selectInactiveCreditBuilderPockets(pocketIds)], (pockets) =>
      pockets.filter((pocket) => test(pocket.credit_builder_loan_terms?.payout_status)),
    ),
  );

export const selectInactiveCreditBuilderPocketsWithFailedPayout = makeSelectByPayout(
  (status) => status === 'FAILED',
);
/**
 * A payout that is COMPLETED or FAILED is left out here; a missing status counts as not paid yet.
 */
export const selectInactiveCreditBuilderPocketsWithoutPayout = makeSelectByPayout(
  (status) => status === undefined || status === 'PENDING',
);

/**
 * `read` also runs when no account has the id, and then gets undefined.
 */
const makeSelectOfPocket = <Result>(read: (pocket?: CreditBuilderPocket) => Result) =>
  sharedSelector((pocketIds: string, pocketId: string) =>
    createSelector([selectCreditBuilderPocket(pocketIds, pocketId)], read),
  );

/** Dollars; the fee for opening the account counts once it is processed. */
export const selectCreditBuilderNextPaymentAmount = makeSelectOfPocket((pocket) => {
  const due = pocket?.credit_builder_payment_summary;
  // Needs a plain true: with an admin fee of 9 on record, an absent or false flag puts 0 in its
  // place.
  const isFeeDue = pocket?.credit_builder_loan_terms?.is_admin_fee_processed === true;
  return sumDollars([
    due?.monthly_fee_due,
    due?.minimum_amount_due,
    isFeeDue ? due?.admin_fee_due : 0,
  ]);
});

export const selectCreditBuilderPocketAutopayAmount = makeSelectOfPocket(
  (pocket) => pocket?.auto_pay?.amount,
);
export const selectCreditBuilderPocketMinAutopayAmount = makeSelectOfPocket(
  (pocket) => pocket?.auto_pay_limits?.minimum_amount,
);
export const selectCreditBuilderPocketMaxAutopayAmount = makeSelectOfPocket(
  (pocket) => pocket?.auto_pay_limits?.maximum_amount,
);

export const selectLatestCreditBuilderActivityCard = sharedSelector(
  (pocketId: string, userId: string) => {
    const select = endpoints.getLatestCreditBuilderActivityCard.select({ pocketId, userId });
    return (state: RootState) => select(state).data;
  },
);

/** The account that every screen shows, once it is loaded. */
export function useDefaultCreditBuilderPocket() {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  return { pocketIds, pocket: useAppSelector(selectDefaultCreditBuilderPocket(pocketIds)) };
}
