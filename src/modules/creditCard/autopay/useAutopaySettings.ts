import { useGetAccountAutopayQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';

/** How the card is paid by itself. An account without autopay has nothing saved to ask for. */
export function useAutopaySettings() {
  const { autopayEnabled, ccAccountId, summary, ...account } = useCreditCardAccount();
  const saved = useGetAccountAutopayQuery(
    { account_id: ccAccountId ?? '' },
    { skip: !ccAccountId || !autopayEnabled },
  );
  return {
    autopay: saved.data,
    autopayEnabled,
    ccAccountId,
    isLate: (account.account?.past_due?.past_due_amount ?? 0) > 0,
    dueDate: summary.paymentDueDate,
    isLoading: (account.isFetching && !ccAccountId) || (saved.isFetching && !saved.data),
    hasFailed: (account.isError && !ccAccountId) || (saved.isError && !saved.data),
  };
}
