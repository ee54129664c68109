/*
 * Joins the customer's recurring transfers with the accounts they run between. The list comes from
 * one query, while the accounts are read from the store by a selector and matched by id. Until
 * pockets and linked banks have finished their first load, currentData is held back and isFetching
 * reads true, so former names don't flash up before today's. The rest of the list's query state
 * passes through as it is.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingRecurringTransfersQuery } from '@/domain/banking/bankingApi';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { RecurringTransfer } from '@/domain/banking/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { selectAllTransferAccounts } from '@/domain/transfers/accounts/transferAccountSelectors';
import { getAccountName, getAccountNameAndDigits } from '@/domain/transfers/texts/accountTexts';

export type TransferSide = { name: string; account?: TransferAccount };

export type ShownRecurringTransfer = RecurringTransfer & { from: TransferSide; to: TransferSide };

/** The customer's recurring transfers, with their accounts as they are called today. */
export function useRecurringTransfers({ isAnew }: { isAnew: boolean }) {
  const userId = useAppSelector(selectUserId);
  // With isAnew true, mounting reads the list again even if it is cached; with false, a cached
  // list is reused.
  const list = useGetBankingRecurringTransfersQuery(
    { userId },
    { refetchOnMountOrArgChange: isAnew },
  );
  const pockets = useGetBankingPocketsQuery({ userId });
  const banks = useGetBankingLinkedAccountsQuery({ userId, nameWithoutLastFour: true });
  const accounts = useAppSelector(selectAllTransferAccounts(userId));

  const find = (id: string) => accounts.find((account) => account.id === id);
  // Covers first loads only, so a later refetch doesn't blank the list.
  const areNamesOnTheirWay = pockets.isLoading || banks.isLoading;
  return {
    ...list,
    currentData: areNamesOnTheirWay
      ? undefined
      : list.currentData?.map(
          (transfer): ShownRecurringTransfer => ({
            ...transfer,
            from: toTransferSide(find(transfer.source_id), transfer.source_name),
            to: toTransferSide(find(transfer.destination_id), transfer.destination_name),
          }),
        ),
    isFetching: areNamesOnTheirWay || list.isFetching,
  };
}

/** An account that is gone keeps the name it had. */
export const toTransferSide = (account?: TransferAccount, formerName = ''): TransferSide => ({
  account,
  name: getAccountName(account) || formerName,
});

/**
 * Falls back to the plain name when the account yields no text, as with one that is gone.
 */
export const nameWithDigits = ({ account, name }: TransferSide): string =>
  getAccountNameAndDigits(account) || name;
