import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetDisputeStatusQuery,
  useGetDisputeTimelineQuery,
} from '@/domain/transactions/disputes/disputeStatusApi';

/** A dispute moves on without the customer doing anything. */
const FRESH = { refetchOnMountOrArgChange: true };

export function useDisputeDetails(pocketId: string, transactionId: string) {
  const userId = useAppSelector(selectUserId);
  const status = useGetDisputeStatusQuery({ userId, pocketId, transactionId }, FRESH);
  const timeline = useGetDisputeTimelineQuery({ userId, transactionId }, FRESH);
  return {
    dispute: status.currentData?.disputes.find(({ trn_id }) => trn_id === transactionId),
    timeline: timeline.currentData,
    isFetching: status.isFetching || timeline.isFetching,
    retry: () => Promise.all([status.refetch(), timeline.refetch()]),
  };
}
