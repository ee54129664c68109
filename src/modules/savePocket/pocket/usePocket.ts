import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectPocket } from '@/domain/banking/pockets/pocketSelectors';

/** A pocket as the lists know it. */
export function usePocket(pocketId: string) {
  const userId = useAppSelector(selectUserId);
  const { isLoading, isError, isFetching, refetch } = useGetBankingPocketsQuery({ userId });
  const listed = useAppSelector(selectPocket(userId, pocketId));
  // One that was deleted or left just now stays in view until the screen has gone.
  const [pocket, setPocket] = useState(listed);
  if (listed && listed !== pocket) setPocket(listed);
  return {
    pocket,
    // A link may come before the list knows a pocket that was opened just now.
    isLoading: isLoading || (!pocket && isFetching),
    hasFailed: isError,
    refetch,
  };
}
