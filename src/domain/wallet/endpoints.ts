import type { ApplicationAddress } from '@/core/profile/types';

/** Paths below `WALLET_BASE_URL`. */
export const WALLET_PATHS = {
  CARDS: '/v1/cards',
  /** Followed by the wallet's id, which is the customer's. */
  DEFAULT_CARD: '/v1/default-card',
  /** After the card's path. */
  BILLING_ADDRESS: '/billing-address',
  ADD_TO_PARTNER: '/v1/addCardToPartnerWallet',
} as const;

/** Paths below `PAYMENTS_BASE_URL`. */
export const PAYMENTS_PATHS = {
  PAYMENT: '/v1/payment',
  /** Followed by the wallet's id. */
  ACTIVITY: '/v1/wallet',
} as const;

/** Other states belong to a card that is still being set up. */
export type WalletCardState = 'ACTIVE' | 'BLOCKED' | 'REMOVED' | (string & {});

/** A card in the customer's wallet. */
export type WalletCard = {
  card_id: string;
  issuer?: string;
  /** "AX", "DI", "MC"; all others are Visa cards. */
  card_brand?: string;
  last_4: string;
  display_name?: string;
  state: WalletCardState;
  card_type?: string;
  /** Of the product's own credit card. */
  cc_card_type?: 'CASH_REWARDS' | 'GROVANE_SPEND';
  card_art_front?: { resource_url?: string };
  /** The design of the checking account's own card. */
  banking_card_product_token?: string;
  /** There is a billing address to read. */
  billing_address_token?: string;
  billing_address?: ApplicationAddress;
  /** The highest was added last. */
  order?: number;
};

export type WalletCards = { cards: WalletCard[] };
export type WalletDefaultCard = { default_card_id?: string };

/** How a register and the app came together. */
export type PairingState = 'CREATED' | 'PAIRED' | 'CONFIRMED' | 'CANCELLED' | 'EXPIRED' | 'REFUSED';

/** One payment at a register. */
export type PaymentSession = {
  payment: {
    session_id: string;
    card_id: string;
    /** Dollars. */
    amount?: number;
    session_status: PairingState;
    transaction_status?: string;
  };
};

export type InitiatePayment = { card_id: string; qr_code: string };

/** A payment made with the wallet. Amounts are in dollars. */
export type WalletTransaction = {
  transaction_id: string;
  session_id: string;
  created_ts: string;
  merchant?: string;
  location?: string;
  state: 'PENDING' | (string & {});
  pre_refund_amount: number;
  cashback?: number;
  /** Negative when points were taken back. */
  total_points?: number;
  transaction_type?: string;
  channel?: 'ECOMM' | (string & {});
};

/** Newest first. */
export type WalletActivityPage = { payments: { data: WalletTransaction[]; cursor?: string } };
