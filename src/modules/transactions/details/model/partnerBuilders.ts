import { plainKind } from './parties';

// What a partner pays those who work for it.
export const getPartnerNonTipTransactionDetails = plainKind('transactionDetailsEarningsText');
export const getPartnerTipTransactionDetails = plainKind('transactionDetailsTipText');
export const getPartnerIncentiveTransactionDetails = plainKind('transactionDetailsIncentiveText');
export const getPartnerEarningsAdjustmentTransactionDetails = plainKind(
  'transactionDetailsEarningsAdjustmentText',
);
export const getPartnerTipReimbursementTransactionDetails = plainKind(
  'transactionDetailsTipReimbursementText',
);
export const getPartnerAdjustmentTransactionDetails = plainKind('transactionDetailsAdjustmentText');
export const getPartnerHealthcareSubsidyTransactionDetails = plainKind(
  'transactionDetailsHealthcareSubsidyText',
);
