import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/modules/banking/endpoints/bankingPocketsApi';
import { totalBalance } from '../rules/totalBalance';

export function useTotalBalance() {
  const userId = useAppSelector(selectUserId);
  const { data, isError, isFetching, refetch } = useGetBankingPocketsQuery(
    { userId },
    { skip: !userId },
  );
  return {
    balance: data && totalBalance(data),
    hasFailed: isError && !isFetching,
    isRefreshing: isFetching && data !== undefined,
    refetch: () => void refetch(),
  };
}
