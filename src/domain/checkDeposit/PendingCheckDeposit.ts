import type { ProcessedState, RdcDepositResult } from './endpoints';

/** What became of a check that the customer handed in. */
export type PendingCheckDeposit = {
  depositBatchId: string;
  processedState: ProcessedState;
  /** Dollars. */
  depositAmount: number;
  receiptNumber?: string;
  /** What the bank has against the check, in words for the customer. */
  riskFactors: { localized_description: string }[];
};

export const toPendingCheckDeposit = (
  depositBatchId: string,
  result: RdcDepositResult,
  /** What the customer entered, where the bank doesn't say what it takes. */
  amount = 0,
): PendingCheckDeposit => ({
  depositBatchId,
  processedState: result.processed_state,
  depositAmount: result.deposit_history_items?.[0]?.current_amount ?? amount,
  receiptNumber: result.receipt_number,
  riskFactors: result.deposit_item?.risk_factors ?? [],
});

/** Whether new photos would help. What the bank has accepted, or is still at, stays as it is. */
export const canBeTakenAgain = (state: ProcessedState): boolean =>
  state === 'PROCESSED_NEEDS_REVIEW' || state === 'PROCESSED_REJECTED';
