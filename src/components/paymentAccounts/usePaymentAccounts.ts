import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { filterTransferLinkedAccountsByDirection } from '@/domain/transfers/accounts/linkedAccountRules';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  isBaseTransferAccountAvailable,
  selectAllWalletDeviceTransferAccounts,
} from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';

/**
 * The accounts from which a loan or the credit builder can be paid, and how far they are known. One that is
 * yet to be opened is no pocket so far.
 */
export function usePaymentAccounts(payee?: BankingPocket) {
  const userId = useAppSelector(selectUserId);
  const lists = useAccountLists({ refetchOnMountOrArgChange: true });
  const { pockets, linkedAccounts } = useOfferedAccounts('from', {
    to: payee && new PocketTransferAccount(payee),
  });
  // Cards pay loans, though no other money from them gets there.
  const cards = useAppSelector(
    selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
  );
  const banks = filterTransferLinkedAccountsByDirection(linkedAccounts, 'from');
  return {
    accounts: [
      ...pockets,
      ...[...banks, ...cards].filter((account) => isBaseTransferAccountAvailable(account)),
    ],
    ...lists,
  };
}

export type PaymentAccounts = ReturnType<typeof usePaymentAccounts>;
