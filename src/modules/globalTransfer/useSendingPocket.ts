import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';

/** Checking, which pays for every transfer abroad, with what it holds now. */
export function useSendingPocket() {
  const userId = useAppSelector(selectUserId);
  const { isError } = useGetBankingPocketsQuery({ userId }, { refetchOnMountOrArgChange: true });
  const pocket = useAppSelector(selectInitialTransferMoneySourcePocket({ userId }));
  return { pocket, hasFailed: isError && !pocket };
}
