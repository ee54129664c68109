import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetAutopayFundingSourcesQuery } from '@/domain/payLater/loanPaymentsApi';
import type { PayLaterLoanKey } from '@/domain/payLater/payLaterApi';
import { useSampleFirst } from '@/domain/payLater/samples';
import { useLogQueryOutcome } from '@/domain/payLater/useLogQueryOutcome';

export function useLoanKey(loanId: string): PayLaterLoanKey {
  return { accountId: useAppSelector(selectLoansAccountId) ?? '', loanId };
}

/** What may pay the loan by itself. */
export function useAutopayFundingSources(key: PayLaterLoanKey) {
  const canRead = useSampleFirst('fakeGetAutopayFundingSources', key);
  const query = useGetAutopayFundingSourcesQuery(key, { skip: !canRead });
  useLogQueryOutcome('Get Autopay Funding Sources', query, key);
  const { currentData: list = [], isError, isFetching, isUninitialized, refetch } = query;
  return {
    list,
    isLoading: isUninitialized || (isFetching && list.length === 0),
    hasFailed: isError,
    refetch,
  };
}
