/*
 * Refreshes the banking screen on a pull: the pockets, the transactions of the default spending
 * pocket and, for customers who have one, the cash advance account. Ids come from the store, and a
 * part whose id is missing is left out. Once these requests have settled, the cash flow tag is
 * invalidated so that the charts are read again.
 */
import { useState } from 'react';
import { BANKING_CASH_FLOW_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useLazyGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useLazyGetBankingPocketsQuery,
} from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { useLazyGetCashAdvanceAccountQuery } from '@/domain/cashAdvance/cashAdvanceApi';

/** What a pull does: the back end reads the account anew instead of handing out its copy. */
export function useRefreshBankingScreenQueries() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  // Undefined as long as the store holds no such pocket, in which case no flag is set below.
  const pocketId = useAppSelector(selectDefaultSpendPocket(userId))?.pocket_id;
  const { isLoading, trigger: reload } = useLazyPocketTransactionsQueries({ userId, pocketId });
  const advanceId = useAppSelector(selectActiveCashAdvanceAccountIdFromEnrollment);
  const [getAdvance, advance] = useLazyGetCashAdvanceAccountQuery();

  const refresh = async () => {
    // Set before the requests start, since it is meant for the transactions fetched next. The
    // check matters: an undefined id would become the key 'undefined'.
    if (pocketId) dispatch(setForcedUpdateTransactionFlag({ [pocketId]: true }));
    // Without an advance id this entry is a falsy value, which counts as done at once.
    await Promise.all([reload(), advanceId && getAdvance({ cash_advance_account_id: advanceId })]);
    // The charts follow what has come in since.
    invalidateTags(dispatch, [BANKING_CASH_FLOW_CACHE_TAG]);
  };
  // The advance has a loading state of its own and may finish after the pockets, so both are
  // combined. Wrapping refresh is what keeps a second pull right after the first from sending
  // anything.
  return { isLoading: isLoading || advance.isFetching, trigger: useRefetchOrDelay(refresh) };
}

/** Fetches the pockets and the activity of one of them anew. */
function useLazyPocketTransactionsQueries(pocket: { userId: string; pocketId?: string }) {
  const { userId } = pocket;
  const request = usePocketTransactionsRequest(pocket);
  const [getPockets] = useLazyGetBankingPocketsQuery();
  const [getTransactions] = useLazyGetBankingPocketsPocketIdCombinedTransactionsQuery();
  const [isLoading, setIsLoading] = useState(false);

  const trigger = async () => {
    setIsLoading(true);
    // Lazy triggers resolve with a result even when the request fails, so one failure doesn't cut
    // short the wait for the other, and the flag is cleared afterwards.
    await Promise.all([getPockets({ userId }), request && getTransactions(request)]);
    setIsLoading(false);
  };
  return { isLoading, trigger };
}
