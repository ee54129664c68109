import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getBankingPocketsSelect } from '@/domain/banking/bankingPocketsApi';

/** True until the balance has come, or can't be had: what isn't needed for it waits. */
export function useIsBalanceAwaited(): boolean {
  const userId = useAppSelector(selectUserId);
  const hasBalance = useAppSelector(selectIsBankingActiveUser);
  return useAppSelector((state) => {
    const { data, isError } = getBankingPocketsSelect({ userId })(state);
    return hasBalance && data === undefined && !isError;
  });
}
