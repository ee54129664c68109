import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectInitialAddMoneyDestinationPocket } from '@/domain/transfers/accounts/pocketAccountLists';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';

const anew = { refetchOnMountOrArgChange: true };

/** The pocket that cash goes into or comes from: checking, until the customer picks another one. */
export function useCashPocket(initialId?: string) {
  const userId = useAppSelector(selectUserId);
  const [accountId, setAccountId] = useState(initialId);
  const { data, isError } = useGetBankingPocketsQuery({ userId }, anew);
  const checking = useAppSelector(selectInitialAddMoneyDestinationPocket({ userId }));
  const chosen = useAppSelector(selectTransferAccountById({ userId, accountId }));
  return {
    pocket: chosen ?? checking,
    setPocket: ({ id }: TransferAccount) => setAccountId(id),
    hasFailed: isError && !data,
  };
}
