import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectInitialAddMoneyDestinationPocket } from '@/domain/transfers/accounts/pocketAccountLists';

/** The checking account, into which advances are paid. */
export function useReceivingPocket() {
  const userId = useAppSelector(selectUserId);
  const { isError } = useGetBankingPocketsQuery({ userId });
  const pocket = useAppSelector(selectInitialAddMoneyDestinationPocket({ userId }));
  return { pocket, hasFailed: isError && !pocket };
}
