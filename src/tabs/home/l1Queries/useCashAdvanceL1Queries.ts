/*
 * Reports the state of the cash advance account's query as an `L1Status`, for the account id found
 * in the enrollment.
 */
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetCashAdvanceAccountQuery } from '@/domain/cashAdvance/cashAdvanceApi';
import {
  combineL1Queries,
  L1_QUERY,
  type L1Options,
  type L1Status,
} from '@/domain/l1Queries/l1Status';

export function useCashAdvanceL1Queries({ skip = false }: L1Options = {}): L1Status {
  const accountId = useAppSelector(selectActiveCashAdvanceAccountIdFromEnrollment);
  // Without an account id the query is skipped, whatever the caller's `skip` says, so the fallback
  // argument is never requested.
  return combineL1Queries([
    useGetCashAdvanceAccountQuery(
      { cash_advance_account_id: accountId ?? '' },
      { ...L1_QUERY, skip: skip || !accountId },
    ),
  ]);
}
