export const CREDIT_CARD_BASE_URL = 'credit-card/v1';

/** What the card service answers, below `CREDIT_CARD_BASE_URL`. */
export const CREDIT_CARD_PATHS = {
  ACCOUNT: '/accounts/:accountId',
  CARDS: '/accounts/:accountId/cards',
  /** Takes `cursor`. */
  TRANSACTIONS: '/accounts/:accountId/transactions',
} as const;
/** Takes the customer's id. */
export const QUICK_SCREEN_PATH = '/quick-screen/:userId';

export type CreditCardCardType = 'GROVANE_SPEND' | 'CASH_REWARDS';

/** What an account may have switched on; a missing key is off. */
export type CreditCardUserFeature =
  | 'can_view_cc_transactions'
  | 'can_make_payment'
  | 'can_set_up_autopay'
  | 'can_link_grv_plus'
  | 'can_view_card_switch'
  | 'can_activate_card'
  | 'can_freeze_card'
  | 'can_replace_card'
  | 'can_view_virtual_pan'
  | 'can_add_third_party_wallet'
  | 'can_view_spend_insights'
  | 'can_view_activation_checklist'
  | 'can_view_past_due_bulletin'
  | 'can_view_closed_bulletin'
  | 'can_view_cc_statements';

/** Amounts are dollars. */
export type CreditCardAccount = {
  cc_account_id: string;
  card_type: CreditCardCardType;
  credit_limit: number;
  /** Approved when the account was opened. */
  approved_credit_limit: number;
  total_balance: number;
  available_credit: number;
  pending_transactions: number;
  /** Absent before the first statement. */
  statement?: { due_date: string; statement_balance: number; minimum_due: number };
  /** Absent while the account is current. */
  past_due?: { past_due_amount: number; past_due_days: number };
  is_autopay_enrolled: boolean;
  /** The partner's paid membership. */
  is_grovane_plus: boolean;
  has_linked_grovane_account: boolean;
  user_features?: Partial<Record<CreditCardUserFeature, boolean>>;
};

export type CreditCardAccountReply = { account: CreditCardAccount };

export type CreditCardsReply = {
  cards: { cc_card_id: string; card_type: 'PHYSICAL' | 'VIRTUAL'; last_four: string }[];
};

export type CreditCardTransaction = {
  transaction_id: string;
  type: 'PURCHASE' | 'PAYMENT' | 'REFUND' | 'ADJUSTMENT' | 'FEE' | 'STATEMENT_CREDIT';
  status: 'PENDING' | 'FAILED' | 'POSTED';
  /** A credit is in the customer's favour. */
  entry_type: 'CREDIT' | 'DEBIT';
  amount: number;
  transaction_date?: string;
  client_display: { title: string; description?: string };
  reward_details?: { points: number; rewards_ledger_id: string };
};

export type CreditCardTransactionsPage = {
  transactions: CreditCardTransaction[];
  /** Absent on the last page. */
  next_cursor?: string;
};

/** An offer made without asking the customer to apply; there may be none. */
export type CreditCardQuickScreenDetails = { offer_type: 'CASH_REWARDS' | 'GROVANE_SPEND' } | null;
