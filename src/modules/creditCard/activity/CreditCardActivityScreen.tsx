import { TransactionsActivityPage } from '@/components/transactions/activityPage/TransactionsActivityPage';
import { useActivitySearch } from '@/components/transactions/activityPage/useActivitySearch';
import { useGetCreditCardTransactionsMerchantsQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { CreditCardTransactions } from './CreditCardTransactions';
import { getAmountFilterLabel, getCardCategories, toCardSearch } from './cardSearch';

/** All that went over the credit card, to search and filter. */
export function CreditCardActivityScreen() {
  const { search, page } = useActivitySearch({
    getCategories: getCardCategories,
    getAmountLabel: getAmountFilterLabel,
  });
  return (
    <TransactionsActivityPage
      {...page}
      suggestions={useSearchSuggestions()}
      product="CreditCard"
      testID="credit-card-activity"
    >
      <CreditCardTransactions search={toCardSearch(search)} testID="credit-card-transactions" />
    </TransactionsActivityPage>
  );
}

/** The merchants where the card was used. */
function useSearchSuggestions() {
  const accountId = useCreditCardAccountId();
  const { currentData } = useGetCreditCardTransactionsMerchantsQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId },
  );
  return currentData?.merchants?.map((name) => ({ name })) ?? [];
}
