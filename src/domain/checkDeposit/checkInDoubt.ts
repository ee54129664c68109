import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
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

/** Before another could be deposited meanwhile, devices kept a single one. */
type Stored = CheckInDoubt | CheckInDoubt[];

const recent = (stored: Stored = []): CheckInDoubt[] =>
  [stored].flat().filter(({ since }) => Date.now() - since < KEPT_FOR_MS);

async function readOthers(userId: string, { depositBatchId }: CheckInDoubt) {
  const stored = await getItemFromAsyncStorage(keyOf(userId));
  const checks = recent(stored ? JSON.parse(stored) : undefined);
  return checks.filter((check) => check.depositBatchId !== depositBatchId);
}

/** Outlives the app, so that the customer doesn't deposit the check a second time. */
export const keepCheckInDoubt = async (userId: string, check: CheckInDoubt) =>
  setItemInAsyncStorage(
    keyOf(userId),
    JSON.stringify([...(await readOthers(userId, check)), check]),
  );

/** A device that can't forget it only makes the customer find out once more. */
export async function forgetCheckInDoubt(userId: string, check: CheckInDoubt) {
  try {
    const others = await readOthers(userId, check);
    if (others.length === 0) await deleteItemFromAsyncStorage(keyOf(userId));
    else await setItemInAsyncStorage(keyOf(userId), JSON.stringify(others));
  } catch {}
}

export function useChecksInDoubt() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<Stored>(keyOf(userId));
  return { checksInDoubt: recent(data), isLoading };
}
