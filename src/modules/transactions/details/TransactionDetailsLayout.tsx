import type { ReactNode } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { Reading } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import { TransactionDetailsList } from './TransactionDetailsList';
import './strings';

interface TransactionDetailsLayoutProps<Transaction> {
  query: Reading<Transaction>;
  children: (transaction: Transaction) => ReactNode;
}

/** The page of one transaction, as soon as that has come. */
export const TransactionDetailsLayout = <Transaction,>(
  props: TransactionDetailsLayoutProps<Transaction>,
) => (
  <ScrollLayout keyboardShouldPersistTaps="handled" testID="transaction-details">
    <Loaded
      query={props.query}
      skeleton={
        <>
          <TransactionDetailsHeader transaction={undefined} />
          <TransactionDetailsList pocketTransaction={undefined} skeleton />
        </>
      }
      failedTitle={templateTs1('transactionDetailsLoadFailed')}
      failedTestID="transaction-details-failed"
    >
      {props.children}
    </Loaded>
  </ScrollLayout>
);
