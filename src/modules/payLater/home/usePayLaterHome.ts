import type { Reading } from '@/core/api/reading';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsPayLaterActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useAppSelector } from '@/core/store/hooks';
import { combineL1Queries, L1_QUERY } from '@/domain/home/l1Status';
import { usePayLaterL1Queries } from '@/domain/home/productL1Queries';
import { LoanPauseReason, type LoansOverview } from '@/domain/payLater/endpoints';
import {
  useGetLoanByIdQuery,
  useGetLoansOverviewQuery,
  useGetPurchasePowerQuery,
} from '@/domain/payLater/payLaterApi';
import {
  selectAllInProgressLoans,
  selectPayLaterLoanId,
} from '@/domain/payLater/payLaterSelectors';
import { useLogQueryOutcome } from '@/domain/payLater/useLogQueryOutcome';

export type PayLaterHome = ReturnType<typeof usePayLaterHome>;

/** Whoever has no account yet, or only loans from before there was a lender. */
const NO_LOANS: Reading<Pick<LoansOverview, 'loans'>> = {
  currentData: { loans: [] },
  isFetching: false,
};

/** What the pay-later home has to show, and what has come of reading it. */
export function usePayLaterHome() {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const account = [{ accountId }, { skip: !accountId }] as const;
  const overview = useGetLoansOverviewQuery(...account);
  const power = useGetPurchasePowerQuery(...account);
  const loans = useAppSelector(selectAllInProgressLoans);
  const [first] = loans;
  // Why the lender has paused it stands on a page of its own.
  const isOnly = loans.length === 1 && first?.pause_reason !== LoanPauseReason.Other;
  return {
    query: accountId ? overview : NO_LOANS,
    hasLoans: loans.length > 0,
    /** Shown with all that can be said of it. */
    onlyLoan: isOnly ? first : undefined,
    /** Dollars; absent while it loads. Where nobody knows, nothing is promised. */
    purchasePower: power.currentData?.purchase_power ?? (power.isFetching ? undefined : 0),
  };
}

/** Keeps all that the page shows up to date, and gives what reads it anew. */
export function useRefreshPayLaterHome() {
  const lists = usePayLaterL1Queries();
  const rest = usePayLaterL2Queries();
  return useRefetchOrDelay(() => Promise.all([lists.refetch(), rest.refetch()]));
}

/** Beside the lists: the loan to look at first, and what can still be bought. */
function usePayLaterL2Queries() {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const loanId = useAppSelector(selectPayLaterLoanId) ?? '';
  const isUser = useAppSelector(selectIsPayLaterUser);
  const isActive = useAppSelector(selectIsPayLaterActiveUser);
  const loan = useGetLoanByIdQuery(
    { accountId, loanId },
    { ...L1_QUERY, skip: !isActive || !accountId || !loanId },
  );
  const purchasePower = useGetPurchasePowerQuery(
    { accountId },
    { ...L1_QUERY, skip: !isUser || !accountId },
  );
  useLogQueryOutcome('Get Loan By Id in Pay Later L2 Queries', loan, { accountId, loanId });
  useLogQueryOutcome('Get Purchase Power in Pay Later L2 Queries', purchasePower, { accountId });
  return combineL1Queries([loan, purchasePower]);
}
