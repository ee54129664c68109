import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getAccountNameAndDigits } from '../texts/accountTexts';
import { selectAssetTransferFundingAccounts } from './pocketAccountLists';
import { useAccountLists } from './useAccountLists';

/** Gives what names the pocket or card that pays for a recurring buy; empty for one that the customer doesn't have. */
export function useFundingAccountName() {
  const userId = useAppSelector(selectUserId);
  useAccountLists({ withBanks: false });
  const accounts = useAppSelector(selectAssetTransferFundingAccounts(userId));
  return (accountId: string) =>
    getAccountNameAndDigits(accounts.find(({ id }) => id === accountId));
}
