import type { ReactNode } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface TransactionDetailsLayoutProps {
  /** There is nothing to show, and nothing on its way. */
  hasFailed?: boolean;
  error?: unknown;
  onRetry?: () => unknown;
  children?: ReactNode;
}

export const TransactionDetailsLayout = (props: TransactionDetailsLayoutProps) => (
  <ScrollLayout keyboardShouldPersistTaps="handled" testID="transaction-details">
    {props.hasFailed ? (
      <LoadFailedCard
        title={templateTs1('transactionDetailsLoadFailed')}
        error={props.error}
        onRetry={props.onRetry}
        testID="transaction-details-failed"
      />
    ) : (
      props.children
    )}
  </ScrollLayout>
);
