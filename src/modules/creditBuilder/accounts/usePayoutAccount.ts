import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';

/** The account that gets the savings in the end: checking, as long as no other is chosen. */
export function usePayoutAccount(
  pocket?: CreditBuilderPocket,
  chosenId = pocket?.payout_destination?.payment_source_id,
) {
  const { isLoading } = useAccountLists({});
  const userId = useAppSelector(selectUserId);
  const checking = useAppSelector(selectDefaultSpendPocket(userId));
  const accountId = chosenId ?? checking?.pocket_id;
  return { account: useAppSelector(selectTransferAccountById({ userId, accountId })), isLoading };
}
