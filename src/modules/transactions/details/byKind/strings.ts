import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionDetailsDebitCardText: 'Debit card',
  transactionDetailsVirtualCardText: 'Virtual card',
  transactionDetailsWalletText: 'Tamlo wallet payment',
  transactionDetailsCashOutText: 'Cash withdrawal at a store',
  transactionDetailsCashInText: 'Cash deposit at a store',
  debitOctInstantTransferType: 'Instant transfer',
  debitOctDirectDepositTransferType: 'Instant direct deposit',
  debitOctDestWalletDetails: '${issuer} card ending in ${last4}',
  debitAFTInstantTransferType: 'Instant transfer from a debit card',
  debitAFTDestWalletDetails: '${issuer} card ending in ${last4}',

  transactionDetailsDirectDepositText: 'Direct deposit',
  transactionDetailsACHText: 'Bank transfer (ACH)',
  transactionDetailsACHPaycheckText: 'Paycheck (ACH)',
  transactionDetailsCheckText: 'Check',
  transactionDetailsCheckDepositText: 'Check deposit',

  transactionDetailsPocketTransferText: 'Transfer between your accounts',
  transactionDetailsAutosaveText: 'Saved from your paycheck',
  transactionDetailsCryptoText: 'Crypto order',
  transactionDetailsFeeText: 'Fee',
  transactionDetailsRewardText: 'Reward',
  transactionDetailsGrovaneCashText: 'Grovane Cash',

  transactionDetailsEarningsText: 'Earnings',
  transactionDetailsTipText: 'Tip',
  transactionDetailsIncentiveText: 'Incentive',
  transactionDetailsEarningsAdjustmentText: 'Earnings adjustment',
  transactionDetailsTipReimbursementText: 'Tip reimbursement',
  transactionDetailsAdjustmentText: 'Adjustment',
  transactionDetailsHealthcareSubsidyText: 'Healthcare subsidy',

  transactionDetailsLoanPaymentText: 'Loan payment',
  transactionDetailsLoanRefundText: 'Refund of a purchase',
  transactionDetailsLoanPayoutText: 'Loan payout',
  transactionDetailsDisputeCreditText: 'Credit for a dispute',
  cashAdvanceTransactionDetailsAdvancePositionName: 'Cash advance',
  cashAdvanceTransactionDetailsDepositType: 'Cash advance deposit',
  cashAdvanceTransactionDetailsPaymentType: 'Cash advance payment',
  cashAdvanceTransactionDetailsFeeReversalType: 'Cash advance fee refund',
});
