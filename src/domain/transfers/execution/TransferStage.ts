/** How far a transfer has come on the screen that makes it. */
export const TransferStage = {
  Initial: 'INITIAL',
  Processing: 'PROCESSING',
  Completed: 'COMPLETED',
  Failed: 'FAILED',
  /** The card's bank allows a part of the amount only. */
  PartialAFT: 'PARTIAL_AFT',
  PartialAFTProcessing: 'PARTIAL_AFT_PROCESSING',
  /** The card's bank wants to hear from the customer first. */
  Pending: 'PENDING',
} as const;
export type TransferStage = (typeof TransferStage)[keyof typeof TransferStage];
