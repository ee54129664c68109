import type { PocketType } from '@/domain/banking/endpoints';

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
  category?: string;
  /** ISO 8601 with time. */
  date: string;
  /** Shown in place of `date`. */
  user_transaction_date?: string;
  description?: string;
  /** What the ledger calls this kind of transaction, in digits. */
  trn_code?: string;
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

/** Points that a transaction earned. */
export type TransactionPoints = {
  payout?: number;
  payout_type?: string;
  single_payout_multiplier?: number;
  tiered_payout_data?: unknown;
  linked_transaction_id?: string;
  linked_ledger_entry_id?: string;
  metadata?: { display_name?: string };
};

/** Cash back that a transaction earned, in dollars. */
export type TransactionReward = {
  amount?: number;
  linked_transaction_id?: string;
  /** A fraction. */
  percentage?: number;
  is_gas_reward?: boolean;
};

/** What a search looks for; dates are ISO moments, amounts dollars. */
export type PocketSearchParams = {
  transaction_name?: string;
  merchant_name?: string;
  category?: string[];
  from_date?: string;
  end_date?: string;
  min_trn_amount?: number;
  max_trn_amount?: number;
};

export type CombinedTransactionsArgs = PocketSearchParams & {
  pocketId: string;
  userId: string;
  limit?: number;
  /** The `next` of the page before; none for the first. */
  page?: string;
  include_pending_rdcs?: boolean;
  /** Whether the account's pockets have a path of their own for a forced refresh. */
  use_new_refresh_endpoint?: boolean;
};

/** One page of a pocket's posted and pending transactions. */
export type CombinedTransactionsReply = {
  transactions: TransactionListTransaction[];
  /** Leads to the page that follows; absent or empty on the last one. */
  next?: string;
  page: number;
  limit: number;
  total_count: number;
};

/** Names that a pocket's activity has, which a search suggests. */
export type PocketSearchMetaData = { transaction_names: string[]; merchant_names: string[] };

/** A search over all pockets. */
export type SearchableTransactionsArgs = PocketSearchParams & {
  userId: string;
  limit?: number;
  page?: string;
};
export type SearchableTransactionsReply = CombinedTransactionsReply;

/** Lifetime dollars of each kind of reward. */
export type LifetimeValues = {
  categories: { category: string; rewardsTotal: number }[];
  /** The share of all customers who haven't earned more, from 0 to 1. */
  percentile?: number;
};

export type ValueShowcaseTransactionsArgs = {
  userId: string;
  /** A category of the lifetime values; all without one. */
  category?: string;
  limit?: number;
};

export type RdcStatusType =
  | 'SUBMITTED'
  | 'REVIEW_STARTED'
  | 'APPROVED'
  | 'DECLINED'
  | 'TRANSACTION_COMPLETED'
  | 'CHECK_RETURNED';

export type RdcDepositReply = Omit<RdcCheckStatus, 'receipt_number'>;

/** A check deposited by photo; amounts are dollars. */
export type RdcCheckStatus = {
  /** By which it was asked for. */
  receipt_number: string;
  status: RdcStatusType;
  /** As the customer entered it. */
  original_amount: number;
  approved_amount?: number;
  /** The oldest first. */
  status_history?: { status: RdcStatusType; transaction_date: string }[];
  /** Why it was declined. */
  risk_factors?: { localized_description: string }[];
  /** Part of the money is there before the rest. */
  partial_funds_availability?: { is_hold_expired: boolean; hold_amount: number };
  /** Of approved money that can't be spent yet. */
  hold?: { end_date?: string; availability_datetime?: string };
  /** Only when one deposit is asked for. */
  front_base64_image?: string;
  back_base64_image?: string;
};
