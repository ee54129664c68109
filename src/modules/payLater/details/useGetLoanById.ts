/*
 * Reads one loan for a screen and hands back the query's state with a reload function that logs
 * failures. Sample data, where it is in use, goes first: the query is skipped until it can be
 * read.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetLoanByIdQuery } from '@/domain/payLater/payLaterApi';
import { usePayLaterSamples, useSampleFirst } from '@/domain/payLater/samples';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';

/** The loan of a screen, asked for again each time the customer comes back while it isn't known. */
export function useGetLoanById(loanId: string) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const key = { accountId, loanId };
  const isSample = usePayLaterSamples() !== undefined;
  const canBeRead = useSampleFirst('fakeGetLoanById', key);
  const query = useGetLoanByIdQuery(key, { skip: !canBeRead });

  async function getLoanById() {
    // RTK Query throws when a skipped query is refetched, so this must come before the refetch.
    if (isSample || !canBeRead) return;
    const { error } = await query.refetch();
    if (error) payLaterLogger.error('Pay Later Core - Failure - Get Loan By Id', { loanId });
  }

  const loadIfUnknown = useEffectEvent(() => {
    // Unlike data, currentData is empty after a switch to another loan, so the previous loan
    // doesn't count as known.
    if (!query.currentData) void getLoanById();
  });
  useFocusEffect(useCallback(() => loadIfUnknown(), []));

  return {
    ...query,
    isFetching: query.isFetching || (isSample && !canBeRead),
    getLoanById,
  };
}
