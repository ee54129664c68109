import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectPocketsForAccountNumberDisplay } from '@/domain/banking/pockets/savingsSelectors';

/** The pockets that other banks can reach, and the one among them that pay goes to. */
export function useAccountNumbers() {
  const userId = useAppSelector(selectUserId);
  const { isFetching, refetch } = useGetBankingPocketsQuery({ userId });
  // The bank may give a new account its numbers later.
  const pockets = useAppSelector(selectPocketsForAccountNumberDisplay(userId)).filter(
    ({ account_number }) => account_number,
  );
  const checkingId = useAppSelector(selectDefaultSpendPocket(userId))?.pocket_id;
  const checking = pockets.find(({ pocket_id }) => pocket_id === checkingId);
  return { pockets, checking, isFetching, refetch };
}
