import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/bankingWalletDevicesApi';
import { banksOf, cardsOf } from './linkedAccounts/useLinkedAccountLists';

/** Whether the customer's cards and accounts outside are known: a list that isn't there looks empty. */
export function useOutsideLists() {
  const userId = useAppSelector(selectUserId);
  return {
    cards: describe(useGetBankingWalletDevicesSourcesQuery(cardsOf(userId))),
    banks: describe(useGetBankingLinkedAccountsQuery(banksOf(userId))),
  };
}

type List = { data?: unknown; isFetching: boolean };

const describe = ({ data, isFetching }: List) => ({
  isMissing: data === undefined,
  isLoading: isFetching,
});
