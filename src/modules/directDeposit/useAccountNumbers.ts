import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectPocketsForAccountNumberDisplay } from '@/domain/banking/pockets/savingsSelectors';

/** The pockets that other banks can reach, and the one among them that pay goes to. */
export function useAccountNumbers() {
  const userId = useAppSelector(selectUserId);
  const { isFetching, refetch } = useGetBankingPocketsQuery({ userId });
  const pockets = useAppSelector(selectPocketsForAccountNumberDisplay(userId));
  const checking = useAppSelector(selectDefaultSpendPocket(userId));
  return { pockets, checking, isFetching, refetch };
}
