import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/bankingWalletDevicesApi';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { filterTransferLinkedAccountsByDirection } from '@/domain/transfers/accounts/linkedAccountRules';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  isBaseTransferAccountAvailable,
  selectAllWalletDeviceTransferAccounts,
} from '@/domain/transfers/accounts/transferAccountSelectors';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';

const anew = { refetchOnMountOrArgChange: true };

/** The accounts from which a loan or the credit builder can be paid, and how far they are known. */
export function usePaymentAccounts(payee: BankingPocket) {
  const userId = useAppSelector(selectUserId);
  const lists = [
    useGetBankingPocketsQuery({ userId }, anew),
    useGetBankingLinkedAccountsQuery({ userId, nameWithoutLastFour: true }, anew),
    useGetBankingWalletDevicesSourcesQuery({ oneTimeUse: 'false', userId }, anew),
  ];
  const { pockets, linkedAccounts } = useOfferedAccounts('from', {
    to: new PocketTransferAccount(payee),
  });
  // Cards pay loans, though no other money from them gets there.
  const cards = useAppSelector(
    selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
  );
  const banks = filterTransferLinkedAccountsByDirection(linkedAccounts, 'from');
  const missing = lists.filter(({ data }) => data === undefined);
  return {
    accounts: [
      ...pockets,
      ...[...banks, ...cards].filter((account) => isBaseTransferAccountAvailable(account)),
    ],
    isLoading: missing.some(({ isFetching }) => isFetching),
    hasMissing: missing.length > 0,
    retry: () => missing.map((list) => list.refetch()),
  };
}

export type PaymentAccounts = ReturnType<typeof usePaymentAccounts>;
