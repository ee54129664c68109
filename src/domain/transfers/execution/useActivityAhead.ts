import { skipToken } from '@reduxjs/toolkit/query/react';
import { selectNothingOnlyPrefetch } from '@/core/hooks/selectNothingOnlyPrefetch';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import type { TransferAccount } from '../accounts/TransferAccount';

/**
 * Loads a pocket's activity while the customer fills in the rest of a transfer, which is then sent
 * at once: should its reply get lost, it is looked for among what is new.
 */
export function useActivityAhead(account: TransferAccount | undefined) {
  const userId = useAppSelector(selectUserId);
  const pocketId = account?.isPocketAccount ? account.id : undefined;
  const request = usePocketTransactionsRequest({ userId, pocketId });
  useGetBankingPocketsPocketIdCombinedTransactionsQuery(request ?? skipToken, {
    selectFromResult: selectNothingOnlyPrefetch,
  });
}
