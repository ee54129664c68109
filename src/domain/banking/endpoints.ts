export const PocketType = {
  Spending: 'Spending',
  Saving: 'Saving',
  PayAutosave: 'PayAutosave',
  OrrinSave: 'OrrinSave',
  Autosave: 'Autosave',
  Borrowing: 'Borrowing',
  PosLoan: 'PosLoan',
  CreditBuilderV2: 'CreditBuilderV2',
} as const;
export type PocketType = (typeof PocketType)[keyof typeof PocketType];

export const OwnerRelation = { Owner: 'OWNER', Member: 'MEMBER' } as const;
export type OwnerRelation = (typeof OwnerRelation)[keyof typeof OwnerRelation];

export type PocketMember = {
  user_id: string;
  first_name?: string;
  last_name?: string;
  preferred_name?: string;
  relation: OwnerRelation;
};

export type PocketIconConfig = { icon: string; color: string };

export type PocketDispute = {
  dispute_id: string;
  is_resolved?: boolean;
  is_in_favor_of_card_holder?: boolean;
};

export type PocketRefundDetails = { last_refund_trn_id?: string | number };

/** What must be done before a customer can delete a pocket. */
export type PocketDeleteRequirements = {
  delete_pocket_requirements: { name: string; is_met: boolean }[];
};

/** Money is moved by itself, from this account. */
export type PocketAutoPay = { payment_source_id?: string; amount?: number };

/** What is put aside from each paycheck: dollars, or percent of it. */
export type PayAutosaveAmount = { amount_type: 'FIXED' | 'PERCENTAGE'; amount: number };

/** What a credit line asks for next. Amounts are dollars. */
export type CreditLinePaymentSummary = {
  due_status?: 'NONE' | 'DUE' | 'OVERDUE';
  due_payment_amount?: number;
  overdue_payment_amount?: number;
  due_payment_date?: string;
};

/** An account of the checking product, or a loan or credit builder account kept like one. */
export type BankingPocket = {
  pocket_id: string;
  name: string;
  type: PocketType;
  /** Left out for one that is simply open. */
  status?: 'ACTIVE' | 'CLOSED' | 'FROZEN';
  /** The one the system made for its type, not the customer. */
  is_default: boolean;
  /** Dollars that can be spent. */
  available_balance: number;
  /** Dollars in the ledger. */
  balance: number;
  context_user_relation: OwnerRelation;
  members: PocketMember[];
  pocket_icon_config?: PocketIconConfig;
  pocket_emoji?: string;
  goal_amount?: number;
  /** Operations the pocket allows, such as "transfer_out". */
  active_features: string[];
  account_number?: string;
  routing_number?: string;
  /** Yearly interest in percent, up to the balance of the cap; above it the split rate. */
  interest_rate?: number;
  interest_rate_cap?: number | string;
  split_interest_rate?: number;
  overdraft_enabled?: boolean;
  /** Dollars that may be overdrawn. */
  deminimis_amt?: number;
  /** Card purchases are rounded up into this pocket. */
  card_auto_save_enabled?: boolean;
  pay_autosave_settings?: { enabled: boolean } & Partial<PayAutosaveAmount>;
  pocket_virtual_card_id?: string;
  /** Of a credit line: the account at another bank that backs it. */
  linked_account_id?: string;
  /** Of a credit line, whose `balance` is what the customer owes. */
  payment_summary?: CreditLinePaymentSummary;
  disputes?: PocketDispute[];
  loan_purchase_refund_details?: PocketRefundDetails;
  delete_requirements?: PocketDeleteRequirements;
};

export type BankingPocketsReply = BankingPocket[];

export const LinkedAccountStatus = {
  Active: 'ACTIVE',
  Expired: 'EXPIRED',
  Unlinked: 'UNLINKED',
  ManualReviewPending: 'MANUAL_REVIEW_PENDING',
  ManualReviewDeclined: 'MANUAL_REVIEW_DECLINED',
  AutomaticMicroDepositPending: 'AUTOMATIC_MICRO_DEPOSIT_PENDING',
  SameDayMicroDepositPending: 'SAME_DAY_MICRO_DEPOSIT_PENDING',
  AutomaticVerificationExpired: 'AUTOMATED_VERIFICATION_EXPIRED',
  Declined: 'DECLINED',
} as const;
export type LinkedAccountStatus = (typeof LinkedAccountStatus)[keyof typeof LinkedAccountStatus];

export const LinkedAccountPermission = {
  /** Money may be taken from the account. */
  OdfiPull: 'ODFI_PULL',
  /** Money may be sent to it. */
  OdfiPush: 'ODFI_PUSH',
  CanUnlink: 'CAN_UNLINK',
} as const;
export type LinkedAccountPermission =
  (typeof LinkedAccountPermission)[keyof typeof LinkedAccountPermission];

/** An account at another bank. */
export type LinkedAccount = {
  linked_account_id: string;
  account_name: string;
  display_name?: string;
  /** Dollars; absent until the other bank was asked. */
  available_balance?: number;
  account_number_last_four: string;
  status: LinkedAccountStatus;
  permissions: LinkedAccountPermission[];
  plaid_institution_name?: string;
  plaid_account_subtype?: string;
};

/** With it the bank-linking session opens. */
export type LinkTokenReply = { link_token: string };

/** A debit card of another bank, saved for payments. */
export type WalletDevice = {
  device_id: string;
  /** "DEBIT" for debit cards. */
  device_type: string;
  info: {
    issuer?: string;
    last4?: string;
    display_name?: string;
    network?: string;
    /** "CHECKOUT" for cards that went through the checkout risk service. */
    verifier?: string;
    /** Numbers, as the card has them. */
    expiry_month?: number;
    expiry_year?: number;
  };
  /** A card that was just added is "UPDATING" at first, and "UNAVAILABLE" if it takes a code. */
  device_status: { status: 'AVAILABLE' | 'UNAVAILABLE' | 'UPDATING' | 'REMOVED' };
};

/** The one-time code that the customer got for a new card. */
export type WalletDeviceVerification = { device_id: string; verification_data: { otp: string } };

/** How often a transfer is made. */
export const TRANSFER_FREQUENCY = {
  OneTime: 'ONE_TIME',
  Daily: 'DAILY',
  Weekly: 'WEEKLY',
  EveryOtherWeek: 'EVERY_OTHER_WEEK',
  Monthly: 'MONTHLY',
  EndOfMonth: 'END_OF_MONTH',
  UponDirectDeposit: 'UPON_DIRECT_DEPOSIT',
} as const;
export type TransferFrequency = (typeof TRANSFER_FREQUENCY)[keyof typeof TRANSFER_FREQUENCY];

export type RecurringTransferType =
  'POCKET_TO_POCKET' | 'LINKED_ACCOUNT_TO_POCKET' | 'POCKET_TO_LINKED_ACCOUNT';

export type RecurringTransfer = {
  id: string;
  transfer_type: RecurringTransferType;
  /** Dollars. */
  amount: number;
  frequency: TransferFrequency;
  /** Of a pocket or a linked account, by the transfer's type. */
  source_id: string;
  source_name: string;
  destination_id: string;
  destination_name: string;
  first_transfer_date: string;
  next_transfer_date: string;
};

/** How far a push to a debit card has come. */
export type DebitOctStatus =
  | 'MOVE_FUND_REQUESTED'
  | 'MOVE_FUND_STARTED'
  | 'MOVE_FUND_VERIFICATION_REQUIRED'
  | 'MOVE_FUND_COMPLETED'
  | 'MOVE_FUND_FAILED'
  | 'REMOVE_HOLD_REQUESTED'
  | 'TRANSACTION_STARTED'
  | 'PAYMENT_REVIEW_REQUESTED';

/** What the bank charges the customer for something it does. */
export type BankingFee = {
  /** There is a fee for this customer. */
  eligible: boolean;
  /** Dollars. */
  outcome?: { value: number };
  /** Nothing is charged until that day. */
  fee_waived_until_date?: string;
};

export type ServiceWithFee = 'MAIL_A_CHECK' | 'BARCODE_CASH_OUT';

/** Dollars that the customer may take out at stores. What is left out sets no limit. */
export type CashOutLimits = {
  daily_limit?: number;
  daily_limit_used?: number;
  weekly_limit?: number;
  weekly_limit_used?: number;
  /** Of one withdrawal. */
  minimum_amount?: number;
};

/** By which a store's register finds the account. */
export type CashBarcode = {
  barcode_id: string;
  barcode: string;
  status: 'OPEN' | 'USED' | 'EXPIRED';
  /** Dollars that were handed over, once it is used. */
  amount?: number;
};
