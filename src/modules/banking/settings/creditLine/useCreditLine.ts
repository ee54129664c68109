import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { PocketType } from '@/domain/banking/endpoints';
import { selectBankingPockets } from '@/domain/banking/pockets/pocketSelectors';

/** Few customers have one. */
export function useCreditLine() {
  const userId = useAppSelector(selectUserId);
  return useAppSelector(selectBankingPockets(userId)).find(
    ({ type }) => type === PocketType.Borrowing,
  );
}
