export const CREDIT_CARD_BASE_URL = 'credit-card/v1';

const ACCOUNT = '/accounts/:accountId';
const CARD = `${ACCOUNT}/cards/:cardId` as const;

/** What the card service answers, below `CREDIT_CARD_BASE_URL`. */
export const CREDIT_CARD_PATHS = {
  ACCOUNT,
  /** What the card's bank knows of the customer. */
  PROFILE: `${ACCOUNT}/osn-profile`,
  /** Signs the customer in to the support chat of the card's bank. */
  ISSUER_TOKEN: `${ACCOUNT}/osn-access-token`,
  CARDS: `${ACCOUNT}/cards`,
  SHIPPING: `${CARD}/shipping-status`,
  ACTIVATE: `${CARD}/activate`,
  FREEZE: `${CARD}/freeze`,
  UNFREEZE: `${CARD}/unfreeze`,
  REPLACE: `${CARD}/replace`,
  REPORT_LOST: `${CARD}/report-lost`,
  REPORT_STOLEN: `${CARD}/report-stolen`,
  /** Takes `cursor`. */
  TRANSACTIONS: `${ACCOUNT}/transactions`,
  /** Takes `cursor` and the filters; `category` holds them with commas between. */
  SEARCH: `${ACCOUNT}/transactions/search`,
  MERCHANTS: `${ACCOUNT}/transactions/merchants`,
  /** Takes `start_date` and `end_date`. */
  INSIGHTS: `${ACCOUNT}/spending-insights`,
  AUTOPAY: `${ACCOUNT}/autopay`,
  AUTOPAY_ELIGIBILITY: `${ACCOUNT}/autopay/eligibility`,
  PAYMENTS: `${ACCOUNT}/payments`,
  PAYMENT: `${ACCOUNT}/payments/:paymentId`,
  GROVANE_PLUS: `${ACCOUNT}/grovane-plus`,
  STATEMENTS: `${ACCOUNT}/statements`,
  STATEMENT_DOCUMENT: `${ACCOUNT}/statements/:statementId/document`,
} as const;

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

/** Amounts are dollars; a missing one of what is owed is nothing. */
export type CreditCardAccount = {
  cc_account_id: string;
  card_type?: CreditCardCardType;
  credit_limit?: number;
  /** Approved when the account was opened. */
  approved_credit_limit?: number;
  total_balance?: number;
  available_credit?: number;
  pending_transactions?: number;
  /** Absent before the first statement. */
  statement?: { due_date?: string; statement_balance?: number; minimum_due?: number };
  /** Absent while the account is current. */
  past_due?: { past_due_amount: number; past_due_days?: number };
  is_autopay_enrolled?: boolean;
  /** The partner's paid membership. */
  is_grovane_plus?: boolean;
  has_linked_grovane_account?: boolean;
  user_features?: Partial<Record<CreditCardUserFeature, boolean>>;
};

export type CreditCardAccountReply = { account: CreditCardAccount };

/** What is false may be left out. */
export type CreditCardCard = {
  cc_card_id: string;
  /** The one in the customer's purse, and the number for online shops. */
  card_type: 'PHYSICAL' | 'VIRTUAL';
  card_last_4?: string;
  /** It has been activated. */
  active?: boolean;
  frozen?: boolean;
};
export type CreditCardsReply = { cards: CreditCardCard[] };

export type CreditCardShippingStatus = {
  shipment_status: 'ORDERED' | 'SHIPPED' | 'ARRIVED';
  open_date: string;
  /** An estimate until the card has shipped. */
  shipment_date: string;
  delivery_date: string;
};

export type CreditCardMailingAddress = {
  address1: string;
  city: string;
  state: string;
  postal_code: string;
  country_code: string;
};
export type CreditCardProfileReply = {
  /** Absent where the card's bank keeps none of the customer. */
  account_profile?: { mailing_address?: CreditCardMailingAddress };
};

/** What each automatic payment pays. */
export type AutopayType = 'BALANCE' | 'MINIMUM_DUE' | 'CUSTOM';
export type CreditCardAutopay = {
  autopay_type: AutopayType;
  /** Dollars, of a custom amount. */
  amount?: number;
  financial_device_id: string;
  /** When it pays next. */
  next_payment_date?: string;
};

export type CreditCardTransaction = {
  transaction_id: string;
  type: 'PURCHASE' | 'PAYMENT' | 'REFUND' | 'ADJUSTMENT' | 'FEE' | 'STATEMENT_CREDIT';
  status: 'PENDING' | 'FAILED' | 'POSTED';
  /** A credit is in the customer's favour. */
  entry_type: 'CREDIT' | 'DEBIT';
  amount: number;
  transaction_date?: string;
  client_display: {
    title: string;
    description?: string;
    details?: { title: string; value: string }[];
  };
  /** Of a purchase, such as "Food". */
  category?: string;
  reward_details?: { points: number; rewards_ledger_id: string };
  /** Where the card was used. */
  location?: CreditCardMerchantLocation;
  /** A payment that hasn't been made yet. */
  is_cancelable?: boolean;
};

export type CreditCardMerchantLocation = Partial<
  Record<'address_line_1' | 'city' | 'state' | 'postal_code' | 'country', string>
>;

export type CreditCardTransactionsPage = {
  transactions: CreditCardTransaction[];
  /** Absent on the last page. */
  next_cursor?: string;
};

/** Dollars, and dates without a time. What is left out doesn't filter. */
export type CreditCardSearch = {
  start_date?: string;
  end_date?: string;
  category?: string[];
  merchant?: string;
  min_transaction_amount?: number;
  max_transaction_amount?: number;
};

/** Amounts are dollars. */
export type SpendingInsight = {
  category: { name: string };
  transaction_spend: number;
  total_previous_spend: number;
  /** Points. */
  total_rewards_earned: number;
  transaction_count: number;
};
export type CreditCardSpendingInsights = {
  total_spend?: number;
  /** In the period before. */
  total_previous_spend?: number;
  totals_by_category?: SpendingInsight[];
};

export type CreditCardPayment = {
  payment_type: 'ONE_TIME' | 'SCHEDULED';
  amount: number;
  financial_device_id: string;
  /** Only of a scheduled one. */
  date?: string;
};

/** From the letter that the card came with. */
export type ActivationCode = { activation_code: string };

/** The address by which the partner knows its member. */
export type GrovanePlusLink = { email: string };

export type CreditCardStatement = {
  statement_id: string;
  /** yyyy-MM-dd */
  statement_start_date: string;
};
export type CreditCardStatementsReply = { statements: CreditCardStatement[] };

/** A PDF file in base64. */
export type CreditCardStatementDocument = { document: string };
