import type { RdcStatusType } from '@/domain/banking/endpoints/checkDepositTypes';
import type { PocketType } from '@/domain/banking/endpoints/pocketTypes';
import type { TransactionPoints } from './pointsOfTransaction';
import type { TransactionReward } from './rewardsOfTransaction';

export type TransactionType =
  'PostedTransaction' | 'PendingTransaction' | 'PendingOrder' | 'PendingRDC';

/** One row of every list of account activity. */
export type TransactionListTransaction = {
  /** Empty for a check that is still under review, which has a `receipt_number` instead. */
  trn_id: string;
  sequence_number: number;
  /** Dollars without a sign; `is_debit` tells the direction. */
  amount: number;
  is_debit: boolean;
  category: string;
  /** ISO 8601 with time. */
  date: string;
  /** Shown in place of `date`. */
  user_transaction_date?: string;
  description: string;
  /** What the ledger calls this kind of transaction, in digits. */
  trn_code: string;
  /** The kind of transaction, such as "POCKET_TRANSFER". */
  source_type?: string;
  client_display?: { title?: string; description?: string };
  type: TransactionType;
  hold?: { end_date?: string; cancel_datetime?: string; availability_datetime?: string };
  canceled_date?: string;
  loan_transaction_type?: string;
  receipt_number?: string;
  /** Of a check deposited by photo. */
  rdc_status?: RdcStatusType;
  is_disputed?: boolean;
  pocket_type?: PocketType;
  reverse_transaction_id?: string;
  bill_pay_status?: string;
  vantu_to_vantu_details?: { vantu_to_vantu_id: string };
  debit_oct_out_details?: { debit_oct_out_id: string };
  crypto_details?: { order_type?: string };
  is_cancelable?: boolean;
  points?: TransactionPoints[];
  /** Cash back: one entry, or several. */
  reward?: TransactionReward;
  rewards?: TransactionReward[];
};
