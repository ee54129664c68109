import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectPocket } from '@/domain/banking/pockets/pocketSelectors';

/** A pocket as the lists know it. */
export function usePocket(pocketId: string) {
  const userId = useAppSelector(selectUserId);
  const { isLoading, isError, isFetching, refetch } = useGetBankingPocketsQuery({ userId });
  const pocket = useAppSelector(selectPocket(userId, pocketId));
  return {
    pocket,
    // A link may come before the list knows a pocket that was opened just now.
    isLoading: isLoading || (!pocket && isFetching),
    hasFailed: isError,
    refetch,
  };
}
