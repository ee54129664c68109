import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardSelectedTransaction } from '@/domain/creditCard/creditCardSlice';
import { useSearchCreditCardTransactions } from '@/domain/creditCard/useSearchCreditCardTransactions';

/** The transaction that was pressed, or the one that a link names, which is looked for first. */
export function useShownTransaction(id?: string) {
  const selected = useAppSelector(selectCreditCardSelectedTransaction);
  const isSelected = !id || selected?.transaction_id === id;
  const all = useSearchCreditCardTransactions({}, { skip: isSelected, wantsAll: true });
  const found = all.transactions.find(({ transaction_id }) => transaction_id === id);
  const transaction = isSelected ? selected : found;
  return { transaction, hasFailed: !transaction && !all.isLoading, retry: all.retry };
}
