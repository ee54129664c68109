import { Box } from 'vantu-ui/atoms/Box';
import { Header } from 'vantu-ui/molecules/Header';
import { TransactionIcon } from '@/components/transactions/TransactionIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import './strings';

interface GlobalTransferDetailsHeaderProps {
  transaction: TransactionListTransaction;
  transferDetails?: GlobalTransferDetails;
  isCanceled: boolean;
  isRefund: boolean;
  testID: string;
}

export function GlobalTransferDetailsHeader(props: GlobalTransferDetailsHeaderProps) {
  const { transaction, transferDetails, isCanceled, isRefund, testID } = props;
  const referenceNumber = isRefund ? undefined : transferDetails?.reference_number;
  return (
    <Box marginHorizontal="s" marginBottom="m">
      <Header
        eyebrow={templateTs1(isRefund ? 'globalTransferRefundHeader' : 'globalTransferHeader')}
        title={toTransactionAmount(transaction.amount, transaction.is_debit, !isRefund)}
        eyebrowAccessibilityRole="header"
        subheader={
          referenceNumber && templateTs1('globalTransferReferenceNumberHeader', { referenceNumber })
        }
        rightNode={
          <TransactionIcon
            category={transaction.category ?? ''}
            trnCode={transaction.trn_code}
            isDebit={transaction.is_debit}
            loanTransactionType={transaction.loan_transaction_type}
            variant={isCanceled ? 'pending' : 'posted'}
            testID={testID}
          />
        }
        testID={testID}
      />
    </Box>
  );
}
