import { useGetCreditCardTransactionsQuery } from '@/domain/creditCard/creditCardApi';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';

const LIMIT = 3;

/** The latest that went over the card; nothing is asked for where the customer may not see it. */
export function useTransactionsActivitySnapshot() {
  const accountId = useCreditCardAccountId();
  const { feature: canView } = useCreditCardUserFeatures('can_view_cc_transactions');
  const { data, isError, isFetching, refetch } = useGetCreditCardTransactionsQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId || !canView, refetchOnMountOrArgChange: true },
  );
  const transactions = data?.transactions ?? [];
  return {
    data: transactions.slice(0, LIMIT),
    hasMoreItems: transactions.length > LIMIT,
    isLoading: isFetching && !data,
    isError,
    refetch,
  };
}
