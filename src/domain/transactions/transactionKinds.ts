import type { TransactionListTransaction, TransactionType } from './endpoints';
import { TRN_CODE } from './trnCodes';

/** A test for texts of a fixed set; a missing text is none of them. */
export const oneOf =
  (...texts: string[]) =>
  (text: string | undefined): boolean =>
    text !== undefined && texts.includes(text);

const whilePending =
  (isOfKind: (code: string | undefined) => boolean) =>
  (code: string | undefined, type: TransactionType | undefined): boolean =>
    type === 'PendingTransaction' && isOfKind(code);

export const isGlobalTransferType = oneOf(
  TRN_CODE.GLOBAL_TRANSFER,
  TRN_CODE.GLOBAL_TRANSFER_REFUND,
);
/** Checks deposited by photo. */
export const isRDCTransferType = oneOf(TRN_CODE.CHECK_DEPOSIT);

export const isVantuToVantuExternalSend = oneOf(TRN_CODE.VANTU_TO_VANTU_EXTERNAL_SEND);
export const isVantuToVantuType = oneOf(
  TRN_CODE.VANTU_TO_VANTU_SEND,
  TRN_CODE.VANTU_TO_VANTU_RECEIVE,
  TRN_CODE.VANTU_TO_VANTU_EXTERNAL_SEND,
);
export const isVantuToVantuPendingTransaction = whilePending(isVantuToVantuType);

/** Money pushed to a debit card. */
export const isDebitOctTransactionType = oneOf(TRN_CODE.PUSH_TO_CARD);
export const isDebitOctPendingTransaction = whilePending(isDebitOctTransactionType);

/** Bank transfers that the customer started here. */
export const isACH = oneOf(TRN_CODE.BANK_TRANSFER_IN, TRN_CODE.BANK_TRANSFER_OUT);
/** Bank transfers that somebody else started: paid in, or collected. */
export const isRDFI = oneOf(TRN_CODE.DIRECT_DEPOSIT, TRN_CODE.BILL);

export const isSavingsBackupTransferType = oneOf(TRN_CODE.SAVINGS_BACKUP);
export const isOverdraftType = oneOf(TRN_CODE.OVERDRAFT);
export const isCreditBuilderPaymentType = oneOf(TRN_CODE.CREDIT_BUILDER_PAYMENT);
export const isCryptoTransactionType = oneOf(TRN_CODE.CRYPTO_BUY, TRN_CODE.CRYPTO_SELL);
export const isAtmWithdrawalType = oneOf(TRN_CODE.ATM_WITHDRAWAL);
export const isCashAdvanceType = oneOf(TRN_CODE.CASH_ADVANCE);
export const isLoanRefundType = oneOf(TRN_CODE.LOAN_REFUND);
export const isBillPayType = oneOf(TRN_CODE.BILL_PAY);

export const isAtmFeeType = oneOf(TRN_CODE.ATM_FEE);
export const isBarcodeCashFeeType = oneOf(TRN_CODE.BARCODE_CASH_FEE);
export const isMailACheckFeeType = oneOf(TRN_CODE.MAIL_A_CHECK_FEE);
export const isOtcWithdrawalFeeType = oneOf(TRN_CODE.OTC_WITHDRAWAL_FEE);
export const isTransferFeeType = oneOf(TRN_CODE.TRANSFER_FEE);
export const isFeeType = oneOf(
  TRN_CODE.ATM_FEE,
  TRN_CODE.BARCODE_CASH_FEE,
  TRN_CODE.CASH_ADVANCE_FEE,
  TRN_CODE.MAIL_A_CHECK_FEE,
  TRN_CODE.OTC_WITHDRAWAL_FEE,
  TRN_CODE.TRANSFER_FEE,
);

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

/** Whether a row of a loan may be a payment that was made. Not every row says what it is. */
export const mayBeLoanPayment = (kind: string | undefined): boolean =>
  !isLoanLateFeeTransactionType(kind) &&
  !isLoanPayoutRefundCreditOrFeeWaiverTransactionType(kind) &&
  !isLoanFailedTransactionTypeOrChargebackTransactionType(kind);

/** A payment to a person that was given back. */
export const isVantuToVantuReversal = (row: TransactionListTransaction): boolean =>
  isVantuToVantuType(row.trn_code) && !row.is_debit && Boolean(row.reverse_transaction_id);
