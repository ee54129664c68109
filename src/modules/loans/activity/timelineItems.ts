import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import type { LoanActivityItem } from '@/domain/loans/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import {
  isLoanFailedTransactionTypeOrChargebackTransactionType,
  isLoanLateFeeTransactionType,
  isLoanPayoutRefundCreditOrFeeWaiverTransactionType,
} from '@/domain/transactions/transactionKinds';

/** Opens the details of a transaction, with one that belongs to it. */
export type OpenTransaction = (
  transaction: TransactionListTransaction,
  related?: TransactionListTransaction,
) => void;

const CHECK = { icon: 'GenericCheck', iconColor: 'productLoansPrimary' } as const;
const CLOSE = { icon: 'GenericClose', iconColor: 'accentE' } as const;
const FEE_DOT = { noIconFillColor: 'accentE' } as const;
const MONEY_BACK_DOT = { noIconFillColor: 'accentILight' } as const;
/** Still ahead, or on its way. */
const OPEN_DOT = { isPending: true, noIconFillColor: 'backgroundQuaternary' } as const;

const LOOKS: Record<string, Partial<TimelineItem>> = {
  PAYMENT: CHECK,
  MONEY_BACK: MONEY_BACK_DOT,
  MISSED_PAYMENT: CLOSE,
  FAILED_PAYMENT: CLOSE,
  LATE_PAYMENT_FEE: FEE_DOT,
};
const WITH_DETAILS = ['PAYMENT', 'MONEY_BACK', 'FAILED_PAYMENT'];

const TEST_ID = 'loan-activity-row';

/** A row of the loan's activity with its payment schedule. */
export function toActivityRow(item: LoanActivityItem, open: OpenTransaction): TimelineItem {
  const { category, description, date, details } = item;
  const transaction = WITH_DETAILS.includes(category) ? details?.transaction : undefined;
  return {
    header: formatDateHideCurrentYearInLocalTimezone(date),
    subheader: description,
    ...(LOOKS[category] ?? OPEN_DOT),
    ...(transaction && {
      chevron: true,
      onPress: () => open(transaction, details?.related_transaction),
    }),
    testID: TEST_ID,
  };
}

export function getLoanTransactionIcon(type?: string): Partial<TimelineItem> {
  if (isLoanLateFeeTransactionType(type)) return FEE_DOT;
  if (isLoanFailedTransactionTypeOrChargebackTransactionType(type)) return CLOSE;
  return isLoanPayoutRefundCreditOrFeeWaiverTransactionType(type) ? MONEY_BACK_DOT : CHECK;
}

/** A row of the loan's transactions alone. */
export const toTransactionRow = (
  transaction: TransactionListTransaction,
  open: OpenTransaction,
): TimelineItem => ({
  header: formatDateHideCurrentYearInLocalTimezone(transaction.date),
  subheader: transaction.description || transaction.client_display?.title || '',
  ...(transaction.type === 'PendingTransaction'
    ? OPEN_DOT
    : getLoanTransactionIcon(transaction.loan_transaction_type)),
  chevron: true,
  onPress: () => open(transaction),
  testID: TEST_ID,
});
