import type { TransferFrequency } from './transferFrequency';

/** Dollars. */
type Amount = { amount: number };
/** Local time with its offset. */
type Repetition = { first_transfer_date: string; frequency: TransferFrequency };

type BetweenPockets = Amount & { origin_pocket_id: string; destination_pocket_id: string };
type WithLinkedAccount = Amount & { pocket_id: string; linked_account_id: string };

/** What a phone's wallet gave for one payment. */
export type MobilePayPaymentData = { wallet: 'APPLE_PAY' | 'GOOGLE_PAY'; token: string };

/** A saved card, or one in the phone's wallet. */
export type CardPayer =
  | { payment_type: 'WALLET_DEVICE'; payment_token: { device_id: string } }
  | { payment_type: MobilePayPaymentData['wallet']; payment_token: { token: string } };

type CardFunding = Amount & {
  pocket_id: string;
  /** New for each attempt that the customer makes. */
  idempotency_key: string;
  /** Session of the checkout risk service, where there is one. */
  checkout_device_id?: string;
  context?: 'CRYPTOCURRENCY' | 'INVEST';
};

export type CardFundingReply = {
  debit_card_funding_id: string;
  funding_response: 'approved' | 'pending';
  /** The card issuer's page on which the customer confirms a pending payment. */
  redirect_url?: string;
};

type CardLoanPayment = Amount & {
  /** Of the loan. */
  pocket_id: string;
  payment_token: { device_id: string };
  idempotency_key: string;
  /** What the customer was told is left to pay. */
  loan_balance?: number;
};

type CardPush = Amount & {
  idempotency_key: string;
  source_pocket_id: string;
  destination_wallet_id: string;
};

/** Commands that move money, by their `command_name`. */
export type TransferCommands = {
  TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME(transfer: BetweenPockets): void;
  TRANSFER_FUNDS_OWNED_POCKET_RECURRING(transfer: BetweenPockets & Repetition): void;
  TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME(transfer: BetweenPockets): void;

  CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME(transfer: WithLinkedAccount): void;
  CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING(transfer: WithLinkedAccount & Repetition): void;
  DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME(transfer: WithLinkedAccount): void;
  DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING(transfer: WithLinkedAccount & Repetition): void;

  DEBIT_CARD_TO_POCKET_START_SEND(funding: CardFunding & CardPayer): CardFundingReply;
  /** Takes the part that the card's bank allowed, or gives it back. */
  DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL(part: {
    debit_card_funding_id: string;
    capture: boolean;
  }): void;
  /** Accepted at once; the card's bank decides a little later. */
  DEBIT_CARD_TO_LOAN_START_PAYMENT(payment: CardLoanPayment): { debit_card_payment_id: string };
  POCKET_TO_DEBIT_CARD_START_SEND(push: CardPush): { debit_oct_out_id: string };

  CANCEL_RECURRING_TRANSFER(transfer: { id: string; transfer_type: string }): void;
};
