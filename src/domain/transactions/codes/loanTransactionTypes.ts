import { oneOf } from './oneOf';

export const isLoanPaymentTransactionType = oneOf('PAYMENT', 'AUTOPAY_PAYMENT');
/** Whether it worked or not. */
export const isAutopayTransactionType = oneOf('AUTOPAY_PAYMENT', 'FAILED_AUTOPAY_PAYMENT');
export const isLoanLateFeeTransactionType = oneOf('LATE_FEE');
export const isLoanPayoutRefundCreditOrFeeWaiverTransactionType = oneOf(
  'PAYOUT',
  'REFUND',
  'CREDIT',
  'DISPUTE_CREDIT',
  'FEE_WAIVER',
);
export const isLoanFailedTransactionType = oneOf('FAILED_PAYMENT', 'FAILED_AUTOPAY_PAYMENT');
export const isLoanFailedTransactionTypeOrChargebackTransactionType = oneOf(
  'FAILED_PAYMENT',
  'FAILED_AUTOPAY_PAYMENT',
  'CHARGEBACK',
);
