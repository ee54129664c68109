import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import {
  isAutopayTransactionType,
  isLoanFailedTransactionType,
  isLoanLateFeeTransactionType,
  isLoanPayoutRefundCreditOrFeeWaiverTransactionType,
} from '@/domain/transactions/transactionKinds';

const PRIMARY = 'productCreditBuilderPrimary';

/** Money that came back is a filled dot. */
export function getLoanTransactionIcon(kind?: string): Partial<TimelineItem> {
  if (isLoanLateFeeTransactionType(kind)) return { icon: 'GenericFee', iconColor: PRIMARY };
  if (isLoanPayoutRefundCreditOrFeeWaiverTransactionType(kind)) return { noIconFillColor: PRIMARY };
  const icon = isLoanFailedTransactionType(kind) ? 'GenericClose' : 'GenericCheck';
  return { icon, iconColor: PRIMARY };
}

/** The key of the line that says what it was; each takes the amount. */
export function getLoanTransactionSubheader(kind?: string): string {
  if (isLoanLateFeeTransactionType(kind)) return 'creditBuilderLateFeeSubtitle';
  if (isLoanPayoutRefundCreditOrFeeWaiverTransactionType(kind)) {
    return 'creditBuilderPaymentActivityCellPayoutSubtitle';
  }
  const isAutopay = isAutopayTransactionType(kind);
  if (isLoanFailedTransactionType(kind)) {
    return isAutopay
      ? 'creditBuilderTransactionAutopayErrorSubtitle'
      : 'creditBuilderTransactionPaymentErrorSubtitle';
  }
  return isAutopay
    ? 'creditBuilderPaymentActivityCellAutopaySubtitle'
    : 'creditBuilderPaymentActivityCellSubtitle';
}
