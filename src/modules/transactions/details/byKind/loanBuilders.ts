import { templateTs1 } from '@/core/strings/templateTs1';
import { type DetailsBuilder, plainKind } from './detailsBuilder';

export const getLoanTransactionDetails = plainKind('transactionDetailsLoanPaymentText');
export const getLoanRefundTransactionDetails = plainKind('transactionDetailsLoanRefundText');
export const getLoanPayoutTransactionDetails = plainKind('transactionDetailsLoanPayoutText');
export const getLoanDisputeCreditTransactionDetails = plainKind(
  'transactionDetailsDisputeCreditText',
);

const advanceNamed = (name: string | undefined) =>
  name || templateTs1('cashAdvanceTransactionDetailsAdvancePositionName');

export const getCashAdvanceWithdrawalTransactionDetails: DetailsBuilder = (transaction) => ({
  postedDate: transaction.date,
  from: advanceNamed(transaction.cash_advance_details?.source_account_display_name),
  to: transaction.pocket_name,
  userTransactionDate: transaction.user_transaction_date,
  type:
    transaction.cash_advance_details?.transaction_type_display ??
    templateTs1('cashAdvanceTransactionDetailsDepositType'),
});

export const getCashAdvancePaymentTransactionDetails: DetailsBuilder = (transaction) => ({
  postedDate: transaction.date,
  from: transaction.pocket_name,
  to: advanceNamed(transaction.cash_advance_details?.destination_account_display_name),
  userTransactionDate: transaction.user_transaction_date,
  type:
    transaction.cash_advance_details?.transaction_type_display ??
    templateTs1('cashAdvanceTransactionDetailsPaymentType'),
});

export const getCashAdvanceFeeReversalTransactionDetails: DetailsBuilder = (transaction) => ({
  ...getCashAdvanceWithdrawalTransactionDetails(transaction),
  type:
    transaction.cash_advance_details?.transaction_type_display ??
    templateTs1('cashAdvanceTransactionDetailsFeeReversalType'),
});
