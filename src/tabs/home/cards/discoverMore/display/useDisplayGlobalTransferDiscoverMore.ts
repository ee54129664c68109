/*
 * Reminds customers who can send money abroad that they can, unless they did so lately according
 * to a timestamp in device storage.
 */
import { selectFeatureUserCanSendGlobalTransfer } from '@/core/bankingUser/bankingFeatureSelectors';
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import { isTimestampWithinDays } from '@/core/dates/dateArithmetic';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

/** For how long someone who sent money abroad needs no reminder that they can. */
const REMEMBERED_DAYS = 32;

export function useDisplayGlobalTransferDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const canSend = useAppSelector(selectFeatureUserCanSendGlobalTransfer);
  const lite = useIsJHookLiteUser();
  // The key starts with the user id, so customers sharing a device don't hide the row for each
  // other. For the id 42 it is 42:GLOBAL_TRANSFER_SUBMITTED, and whatever stores the timestamp
  // must use the same form.
  const lastSent = useGetFromAsyncStorageQuery(`${userId}:GLOBAL_TRANSFER_SUBMITTED`);
  const hasSentLately = isTimestampWithinDays(lastSent.data, REMEMBERED_DAYS);
  // Display also waits for the storage read, since before it nothing is known of an earlier
  // transfer.
  return {
    display:
      isBankingActive && canSend && !lite.isJHookLiteUser && !lastSent.isLoading && !hasSentLately,
    isLoading: lite.isLoading || lastSent.isLoading,
    primaryLabel: templateTs1('discoverMoreGlobalTransferHeader'),
    secondaryLabel: templateTs1('discoverMoreGlobalTransferSubheader'),
  };
}
