import { dollarsToPennies } from '@/core/format/currency';
import type { CardFunding, MobilePayPaymentData } from '@/domain/banking/commands/bankingCommands';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isRepeated, type RecurringTransferState } from '../recurringTransfers';
import type { Payment } from './createPaymentDesk';

/** What the customer wants moved. */
export type Transfer = {
  fromAccount: TransferAccount;
  toAccount: TransferAccount;
  recurringTransfer: RecurringTransferState;
  /** Dollars. */
  amount: number;
  /** Made when the screen was opened; cards are paid and charged only under a key. */
  idempotencyKey?: string;
  /** Another for each try, where one that was refused may be refused for good under its key. */
  variant?: string;
  /** What is left to pay, in dollars, where a card pays a loan. */
  loanBalance?: number;
  /** Where the money pays for an order as soon as it is in the pocket. */
  order?: Pick<CardFunding, 'context' | 'checkout_device_id'>;
  /** What a device wallet pays with. */
  mobilePayPaymentData?: MobilePayPaymentData;
  check: Payment['check'];
};

/** The same transfer has the same name each time it is tried. */
export const transferNameOf = (transfer: Transfer): string =>
  JSON.stringify([
    transfer.fromAccount.id,
    transfer.toAccount.id,
    dollarsToPennies(transfer.amount),
    isRepeated(transfer.recurringTransfer) && [
      transfer.recurringTransfer.frequency,
      transfer.recurringTransfer.startDate.toDateString(),
    ],
  ]);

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

/** What a card gave in part needs this long to reach the pocket. */
export const DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS = 1500;
