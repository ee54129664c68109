import { selectQueryStatus } from '@/core/hooks/selectQueryStatus';
import { useGetCreditCardTransactionsQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardUserFeatures';
import type { L1Options } from '@/domain/l1Queries/l1Status';

/** What the card shows once its account is known. */
export function useCreditCardL2Queries({ skip = false }: L1Options = {}) {
  const accountId = useCreditCardAccountId();
  const { feature: canView } = useCreditCardUserFeatures('can_view_cc_transactions');
  const isSkipped = skip || !canView || !accountId;
  const { refetch, ...result } = useGetCreditCardTransactionsQuery(
    { account_id: accountId ?? '' },
    { skip: isSkipped },
  );
  const { isLoadingThisArg, ...status } = selectQueryStatus(result);
  return {
    ...status,
    isLoading: isLoadingThisArg,
    refetch: async () => (isSkipped ? undefined : refetch()),
  };
}
