import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';

/** The account that gets the savings in the end, as far as that is known. */
export function usePayoutAccount(
  pocket?: CreditBuilderPocket,
  chosenId = pocket?.payout_destination?.payment_source_id,
) {
  const { isLoading } = useAccountLists({});
  const userId = useAppSelector(selectUserId);
  const account = useAppSelector(selectTransferAccountById({ userId, accountId: chosenId }));
  return { account, isLoading };
}
