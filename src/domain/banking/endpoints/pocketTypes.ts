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
  first_name: string;
  last_name: string;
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

/** An account of the checking product, or a loan or credit builder account kept like one. */
export type BankingPocket = {
  pocket_id: string;
  name: string;
  type: PocketType;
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
  interest_rate_cap?: number;
  split_interest_rate?: number;
  overdraft_enabled?: boolean;
  /** Dollars that may be overdrawn. */
  deminimis_amt?: number;
  /** Card purchases are rounded up into this pocket. */
  card_auto_save_enabled?: boolean;
  pay_autosave_settings?: { enabled: boolean };
  pocket_virtual_card_id?: string;
  /** Of a credit line: the account at another bank that backs it. */
  linked_account_id?: string;
  disputes?: PocketDispute[];
  loan_purchase_refund_details?: PocketRefundDetails;
  delete_requirements?: PocketDeleteRequirements;
};

export type BankingPocketsReply = BankingPocket[];
