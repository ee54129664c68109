import type { MobilePayPaymentData } from '@/domain/banking/commands/transferCommandTypes';
import type { TransferAccount } from '../accounts/TransferAccount';
import type { RecurringTransferState } from '../rules/RecurringTransferState';

/** What the customer wants moved. */
export type Transfer = {
  fromAccount: TransferAccount;
  toAccount: TransferAccount;
  recurringTransfer: RecurringTransferState;
  /** Dollars. */
  amount: number;
  /** Made when the screen was opened; cards are paid and charged only under a key. */
  idempotencyKey?: string;
  /** What is left to pay, in dollars, where a card pays a loan. */
  loanBalance?: number;
  /** What a device wallet pays with. */
  mobilePayPaymentData?: MobilePayPaymentData;
};
