import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAssetTransferFundingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';

/** Gives what names the pocket that pays for a recurring buy; empty for one that the customer doesn't have. */
export function useGetCryptoFundingAccountPocketName() {
  const userId = useAppSelector(selectUserId);
  useAccountLists({ withBanks: false });
  const pockets = useAppSelector(selectAssetTransferFundingAccounts(userId, false));
  return (pocketId: string) => getAccountDisplayName(pockets.find(({ id }) => id === pocketId));
}
