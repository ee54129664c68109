import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { Loaded, type LoadedProps } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import { TransactionDetailsList } from './TransactionDetailsList';
import './strings';

type TransactionDetailsLayoutProps<Transaction> = Pick<
  LoadedProps<Transaction>,
  'query' | 'onRetry' | 'children'
>;

/** The page of one transaction, as soon as that has come. */
export const TransactionDetailsLayout = <Transaction,>(
  props: TransactionDetailsLayoutProps<Transaction>,
) => (
  <ScrollLayout keyboardShouldPersistTaps="handled" testID="transaction-details">
    <Loaded
      {...props}
      skeleton={
        <>
          <TransactionDetailsHeader transaction={undefined} />
          <TransactionDetailsList pocketTransaction={undefined} skeleton />
        </>
      }
      failedTitle={templateTs1('transactionDetailsLoadFailed')}
      failedTestID="transaction-details-failed"
      mayBeGone
    />
  </ScrollLayout>
);
