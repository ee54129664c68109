import { isRDFI } from '@/domain/transactions/transactionKinds';
import * as account from './accountBuilders';
import * as bank from './bankBuilders';
import * as card from './cardBuilders';
import type { DetailsBuilder } from './detailsBuilder';
import * as loan from './loanBuilders';

const BY_SOURCE_TYPE = new Map<string | undefined, DetailsBuilder>(
  Object.entries({
    VIRTUAL_CARD: card.getDebitCardSwipeTransactionDetails,
    PHYSICAL_CARD: card.getDebitCardSwipeTransactionDetails,
    DEBIT_CARD_FUNDING: card.getDebitCardFundingTransactionDetails,
    DEBIT_OCT_OUT: card.getDebitOctTransactionDetails,
    DEBIT_AFT: card.getDebitAftTransactionDetails,
    BARCODE_CASH_WITHDRAWAL: card.getCashOutTransactionDetails,
    BARCODE_CASH_DEPOSIT: card.getCashInTransactionDetails,
    TAMLO: card.getTamloTransactionDetails,

    DIRECT_DEPOSIT: bank.getDirectDepositTransactionDetails,
    ACH_TRANSFER: bank.getACHTransactionDetails,
    OCT_PAYCHECK: bank.getOCTDirectDepositTransactionDetails,
    OCT: bank.getOCTCardTransactionDetails,
    CHECK: bank.getCheckTransactionDetails,
    CHECK_MOBILE_DEPOSIT: bank.getRdcTransactionDetails,

    POCKET_TRANSFER: account.getPocketTransferTransactionDetails,
    CARD_AUTO_SAVE: account.getPocketTransferTransactionDetails,
    SAVINGS_BACKUP: account.getSavingsBackupTransactionDetails,
    PAY_AUTOSAVE: account.getPayAutosaveTransferTransactionDetails,
    VANTU_TO_VANTU: account.getVantuToVantuSendTransactionDetails,
    CRYPTOCURRENCY_BUY: account.getCryptoTransactionDetails,
    CRYPTOCURRENCY_SELL: account.getCryptoTransactionDetails,
    PROMOTION: account.getPromotionTransactionDetails,
    GROVANE_CASH: account.getGrovaneRewardsTransactionDetails,
    MAIL_A_CHECK_FEE: account.getFeeTransactionDetails,
    BARCODE_CASH_OUT_FEE: account.getFeeTransactionDetails,
    OTC_WITHDRAWAL_FEE: account.getFeeTransactionDetails,
    DEBIT_OCT_OUT_FEE: account.getDebitOctFeeTransactionDetails,

    PARTNER_NON_TIP: account.getPartnerNonTipTransactionDetails,
    PARTNER_TIP: account.getPartnerTipTransactionDetails,
    PARTNER_INCENTIVE: account.getPartnerIncentiveTransactionDetails,
    PARTNER_EARNINGS_ADJUSTMENT: account.getPartnerEarningsAdjustmentTransactionDetails,
    PARTNER_TIP_REIMBURSEMENT: account.getPartnerTipReimbursementTransactionDetails,
    PARTNER_ADJUSTMENT: account.getPartnerAdjustmentTransactionDetails,
    PARTNER_HEALTHCARE_SUBSIDY: account.getPartnerHealthcareSubsidyTransactionDetails,

    POS_LOAN_REPAYMENT_INTRABANK: loan.getLoanTransactionDetails,
    POS_LOAN_REPAYMENT_ACH: loan.getLoanTransactionDetails,
    POS_LOAN_REPAYMENT_DEBIT: loan.getLoanTransactionDetails,
    LOAN_REPAYMENT_INTRABANK: loan.getLoanTransactionDetails,
    LOAN_REPAYMENT_ACH: loan.getLoanTransactionDetails,
    LOAN_REPAYMENT_DEBIT: loan.getLoanTransactionDetails,
    LOAN_PURCHASE_REFUND: loan.getLoanRefundTransactionDetails,
    LOAN_PAYOUT_POCKET: loan.getLoanPayoutTransactionDetails,
    LOAN_PAYOUT_CHECK: loan.getLoanPayoutTransactionDetails,
    LOAN_PAYOUT_DEBIT: loan.getLoanPayoutTransactionDetails,
    LOAN_PAYOUT_ACH: loan.getLoanPayoutTransactionDetails,
    CASH_ADVANCE_WITHDRAWAL: loan.getCashAdvanceWithdrawalTransactionDetails,
    CASH_ADVANCE_PAYMENT: loan.getCashAdvancePaymentTransactionDetails,
    CASH_ADVANCE_FEE_REVERSAL: loan.getCashAdvanceFeeReversalTransactionDetails,
  }),
);

/** What there is to list of a transaction, by its kind. */
export const getTransactionDetails: DetailsBuilder = (transaction) => {
  const build = BY_SOURCE_TYPE.get(transaction.source_type);
  if (build) return build(transaction);
  if (transaction.loan_transaction_type === 'DISPUTE_CREDIT') {
    return loan.getLoanDisputeCreditTransactionDetails(transaction);
  }
  return isRDFI(transaction.trn_code)
    ? bank.getRDFITransactionDetails(transaction)
    : account.getFallbackTransactionDetails(transaction);
};
