import { SearchFailed } from '@/components/transactions/activityPage/SearchFailed';
import { InfiniteTransactionListBase } from '@/components/transactions/list/InfiniteTransactionListBase';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardSearch } from '@/domain/creditCard/endpoints';
import { useSearchCreditCardTransactions } from '@/domain/creditCard/useSearchCreditCardTransactions';
import {
  CreditCardTransactionCell,
  describeCreditCardTransaction,
} from './CreditCardTransactionCell';
import { useOpenCreditCardTransaction } from './useOpenCreditCardTransaction';
import './strings';

interface CreditCardTransactionsProps {
  search: CreditCardSearch;
  testID: string;
}

/** What a search of the card's activity found; without one, all of it. */
export function CreditCardTransactions({ search, testID }: CreditCardTransactionsProps) {
  const activity = useSearchCreditCardTransactions(search);
  const openDetails = useOpenCreditCardTransaction();
  const refresh = useRefetchOrDelay(activity.refetch);
  const { transactions, isHidden, hasFailed } = activity;
  const found = transactions.map(({ transaction_id }) => transaction_id);
  useSayFound(activity.isLoading ? undefined : found, JSON.stringify(search));
  return (
    <InfiniteTransactionListBase
      items={transactions}
      keyExtractor={({ transaction_id }) => transaction_id}
      renderItem={(transaction, _, isLast) => (
        <CreditCardTransactionCell
          transaction={transaction}
          onPress={() => openDetails(transaction)}
          borderBottom={!isLast}
          testID={`${testID}-cell-${transaction.transaction_id}`}
        />
      )}
      describeItem={describeCreditCardTransaction}
      skeleton={activity.isLoading}
      shouldShowTitle={false}
      showEmptyList={transactions.length === 0}
      {...getEmptyTexts(isHidden, Object.values(search).some(Boolean))}
      isFetching={activity.isFetchingNextPage}
      error={
        hasFailed ? (
          <SearchFailed
            hasRows={transactions.length > 0}
            onRetry={activity.retry}
            product="CreditCard"
            testID={testID}
          />
        ) : undefined
      }
      oneEndReached={activity.fetchMore}
      onRefresh={isHidden ? undefined : refresh}
      testID={testID}
    />
  );
}

/** Why there is nothing to list. */
function getEmptyTexts(isHidden: boolean, isFiltered: boolean) {
  if (isHidden) {
    return {
      cardHeaderText: templateTs1('creditCardActivityHiddenHeader'),
      cardSubHeaderText: templateTs1('creditCardActivityHiddenText'),
    };
  }
  if (isFiltered) {
    return {
      cardHeaderText: templateTs1('transactionSearchEmptyHeader'),
      cardSubHeaderText: templateTs1('transactionSearchEmptySubHeader'),
    };
  }
  return {
    cardHeaderText: templateTs1('creditCardActivityEmptyHeader'),
    cardSubHeaderText: templateTs1('creditCardActivityEmptyText'),
  };
}
