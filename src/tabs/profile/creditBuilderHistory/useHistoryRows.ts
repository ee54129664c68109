/*
 * Runs the pockets query for its loading state and takes the pockets themselves from a store
 * selector for the same ids, each then mapped to a row.
 */
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectActiveInactiveCreditBuilderPockets } from '@/domain/creditBuilder/creditBuilderSelectors';
import { toHistoryRow } from './toHistoryRow';

/** The active credit builder account, then the closed ones. */
export function useHistoryRows() {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  // With no ids there is no request, and a skipped query reports isLoading as false.
  const { isLoading } = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const pockets = useAppSelector(selectActiveInactiveCreditBuilderPockets(pocketIds));
  return { isLoading, rows: pockets.map(toHistoryRow) };
}
