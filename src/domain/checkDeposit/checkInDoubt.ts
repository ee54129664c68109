import { deleteItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** A check that was sent, and of which nobody knows yet whether it is deposited. */
export type CheckInDoubt = {
  depositBatchId: string;
  sessionToken: string;
  pocketId: string;
  /** Dollars. */
  amount: number;
  /** Milliseconds since the epoch. */
  since: number;
};

/** Whatever was deposited shows in the activity by then. */
const KEPT_FOR_MS = 24 * 60 * 60_000;

const keyOf = (userId: string) => `${userId}:CHECK_IN_DOUBT`;

/** Outlives the app, so that the customer doesn't deposit the check a second time. */
export const keepCheckInDoubt = (userId: string, check: CheckInDoubt) =>
  setItemInAsyncStorage(keyOf(userId), JSON.stringify(check));

/** A device that can't forget it only makes the customer find out once more. */
export const forgetCheckInDoubt = (userId: string) =>
  deleteItemFromAsyncStorage(keyOf(userId)).catch(() => {});

export function useCheckInDoubt() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<CheckInDoubt>(keyOf(userId));
  const isRecent = data !== undefined && Date.now() - data.since < KEPT_FOR_MS;
  return { checkInDoubt: isRecent ? data : undefined, isLoading };
}
