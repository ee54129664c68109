import { useEffect } from 'react';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingCheckDepositsQuery } from '@/domain/banking/bankingApi';

/** Whether a check of the customer's was ever taken. Once known, it is remembered on the device. */
export function useHasCashedCheck({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const key = `${userId}:USER_HAS_CASHED_CHECK`;
  const marker = useGetFromAsyncStorageQuery(key, { skip: skip || !userId });
  const isRemembered = marker.data === BOOLEAN_ASYNC_STORAGE_TRUE;
  const isAsked = !marker.isUninitialized && !marker.isLoading && !isRemembered;

  // Without a deposit the list can't be had, which says as much as an empty one.
  const { data: deposits, isLoading } = useGetBankingCheckDepositsQuery(
    { userId },
    { skip: !isAsked },
  );
  const hasCashed = deposits?.data.some(({ status }) => status !== 'DECLINED') ?? false;
  useEffect(() => {
    if (hasCashed) void setItemInAsyncStorage(key, BOOLEAN_ASYNC_STORAGE_TRUE);
  }, [hasCashed, key]);

  return { hasCashedCheck: isRemembered || hasCashed, isLoading: marker.isLoading || isLoading };
}
