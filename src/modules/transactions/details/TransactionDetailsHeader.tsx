import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Header } from 'vantu-ui/molecules/Header';
import { forceTrnsCategory } from '@/components/transactions/getTransactionIcon';
import { getCellStatus } from '@/components/transactions/TransactionCell';
import { TransactionIcon } from '@/components/transactions/TransactionIcon';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionVariant, isCanceled } from '@/domain/transactions/getTransactionVariant';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import { getTransactionHeader } from '@/domain/transactions/transactionTexts';
import './strings';

interface TransactionDetailsHeaderProps {
  /** Missing while it loads. */
  transaction: TransactionListTransaction | undefined;
  /** Dollars, where it isn't the transaction's own amount. */
  amount?: number;
  /** Takes the place of the status. */
  subheader?: ReactNode;
  icon?: ReactNode;
}

/** What the transaction is called and how much it is, marked as its row is. */
export function TransactionDetailsHeader(props: TransactionDetailsHeaderProps) {
  const { transaction: row, amount, subheader, icon } = props;
  const variant = getTransactionVariant(row);
  const status = getCellStatus({
    variant,
    rdcStatus: row?.rdc_status,
    isCanceled: row && isCanceled(row),
  });
  return (
    <Box marginHorizontal="s" marginBottom="m">
      <Header
        skeleton={!row}
        eyebrow={row && getTransactionHeader(row)}
        eyebrowAccessibilityRole={row && 'header'}
        title={row && toTransactionAmount(amount ?? row.amount, row.is_debit)}
        titleLineThrough={status?.hasNotMoved}
        subheader={subheader ?? status?.text}
        italic={variant === 'pending'}
        rightNode={
          icon ?? (
            <TransactionIcon
              skeleton={!row}
              category={forceTrnsCategory(row?.trn_code, row?.category ?? '', row?.bill_pay_status)}
              variant={variant}
              trnCode={row?.trn_code}
              isDebit={row?.is_debit}
              loanTransactionType={row?.loan_transaction_type}
              testID="transaction-details"
            />
          )
        }
        testID="transaction-details-header"
      />
    </Box>
  );
}
