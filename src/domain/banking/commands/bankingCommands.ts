import type { ApplicationAddress } from '@/core/profile/types';
import type { BillPayCommands } from '@/domain/billPay/endpoints';
import type { CheckDepositCommands } from '@/domain/checkDeposit/endpoints';
import type { CreditBuilderCommands } from '@/domain/creditBuilder/endpoints';
import type { GlobalTransferCommands } from '@/domain/globalTransfer/endpoints';
import type { LoanAutopayCommands } from '@/domain/loans/endpoints';
import type { SendCommands, VantuToVantuOnboardingCommands } from '@/domain/vantuToVantu/endpoints';
import type {
  CashBarcode,
  LinkedAccount,
  PayAutosaveAmount,
  PocketIconConfig,
  TransferFrequency,
} from '../endpoints';

/** Every command of the banking service by its `command_name`; all go to its one command path. */
export type BankingCommands = TransferCommands &
  PocketCommands &
  TransactionCommands &
  SendCommands &
  VantuToVantuOnboardingCommands &
  LinkedAccountCommands &
  CheckDepositCommands &
  MailedCheckCommands &
  BillPayCommands &
  GlobalTransferCommands &
  CashBarcodeCommands &
  CardCommands &
  NewCardCommands &
  LoanAutopayCommands &
  CreditBuilderCommands &
  VerificationCommands;

export type BankingCommandName = keyof BankingCommands;
export type BankingArguments<Name extends BankingCommandName> = Parameters<
  BankingCommands[Name]
>[0];
export type BankingReply<Name extends BankingCommandName> = ReturnType<BankingCommands[Name]>;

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

export type CardFunding = Amount & {
  pocket_id: string;
  /** New for each attempt that the customer makes. */
  idempotency_key: string;
  /** Session of the checkout risk service, where there is one. */
  checkout_device_id?: string;
  context?: 'CRYPTOCURRENCY' | 'INVEST';
};

type CardFundingReply = {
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
type TransferCommands = {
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

type PocketRef = { pocket_id: string };

/** Commands that open, change or protect pockets, by their `command_name`. */
type PocketCommands = {
  CREATE_POCKET(pocket: {
    pocket_name: string;
    type: 'Saving';
    pocket_icon_config: PocketIconConfig;
  }): PocketRef;
  /** Without an amount (0) the pocket has no goal anymore, and keeps its money. */
  UPDATE_POCKET_GOAL(goal: PocketRef & { goal_amount: number }): void;
  RENAME_POCKET(
    pocket: PocketRef & {
      pocket_name: string;
      pocket_emoji?: string;
      pocket_icon_config?: PocketIconConfig;
    },
  ): void;
  /** A customer's own goal, once all its requirements are met. */
  DELETE_POCKET(pocket: PocketRef): void;
  /** By the owner, or by the member themselves. */
  REMOVE_POCKET_MEMBER(member: PocketRef & { member_user_id: string }): void;

  /** Puts so much aside from now on; opens the pocket for it if there is none yet. */
  SET_UP_PAY_AUTOSAVE(setting: PayAutosaveAmount): PocketRef;
  ENABLE_PAY_AUTOSAVE_POCKET(pocket: PocketRef): void;
  DISABLE_PAY_AUTOSAVE_POCKET(pocket: PocketRef): void;
  ENABLE_CARD_AUTO_SAVE(pocket: PocketRef): void;
  DISABLE_CARD_AUTO_SAVE(pocket: PocketRef): void;
  ENABLE_CARD_OVERDRAFT(pocket: PocketRef): void;
  DISABLE_CARD_OVERDRAFT(pocket: PocketRef): void;
  ENABLE_CARD_SAVINGS_BACK_UP(customer: { user_id: string }): void;
  DISABLE_CARD_SAVINGS_BACK_UP(customer: { user_id: string }): void;

  TERMINATE_POCKET_VIRTUAL_CARD(card: { pocket_virtual_card_id: string }): void;
};

type LinkedAccountRef = { linked_account_id: string };

/** Commands on banks and employers outside, by their `command_name`. */
type LinkedAccountCommands = {
  LINK_PLAID_ACCOUNT(account: {
    plaid_account_id: string;
    plaid_public_token: string;
  }): LinkedAccountRef & Pick<LinkedAccount, 'status'>;
  VERIFY_PLAID_SAME_DAY_DEPOSIT(account: LinkedAccountRef): Pick<LinkedAccount, 'status'>;
  UNLINK_LINKED_ACCOUNT(account: LinkedAccountRef): void;
  REMOVE_WALLET_DEVICE(card: { device_id: string }): void;
  /** Asks the other bank; an account that doesn't tell has no balance. */
  MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY(account: LinkedAccountRef): { balance?: number };

  CREATE_PINWHEEL_ACCESS_TOKEN(customer: { user_id: string }): { token: string };
  /** The one reply whose field isn't in snake case. */
  CREATE_ATOMIC_ACCESS_TOKEN(): { publicToken: string };
  CARD_SWITCHING_CREATE_EDIT_SESSION(session: {
    card_id: string;
    /** Renews it; without one a new session begins. */
    session_id?: string;
    is_credit_card: boolean;
    credit_card_account_id?: string;
  }): { card_switching_session_id: string };
};

type MailedCheckCommands = {
  /** The bank prints and mails it. The amount and the fee leave the pocket at once. */
  MAIL_A_CHECK(
    check: Amount & {
      pocket_id: string;
      recipient_name: string;
      recipient_address: ApplicationAddress;
      memo?: string;
      /** New for each check that the customer means to send. */
      idempotency_key: string;
    },
  ): { estimated_arrival_date: string };
};

type CashBarcodeCommands = {
  /** Money moves when a cashier scans it. The customer's barcodes from before stop working. */
  CREATE_CASH_IN_BARCODE(deposit: { pocket_id: string }): CashBarcode;
  CREATE_CASH_OUT_BARCODE(withdrawal: Amount & { pocket_id: string }): CashBarcode;
};

export const RECIPIENT_MESSAGE_MAX_LENGTH = 30;

/** What a customer can do from the details of a transaction, by `command_name`. */
type TransactionCommands = {
  /** The recipient's one answer to a payment; a second one is refused. */
  VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE(reply: {
    vantu_to_vantu_id: string;
    message: string;
  }): void;
  /** Takes back a transfer that `is_cancelable`; its details then have a `canceled_date`. */
  CANCEL_TRANSACTION(transaction: { trn_id: string; sequence_number: number }): void;
};

type DebitCardRef = { card_id: string };

/** Commands about the account's own cards, by their `command_name`. */
type CardCommands = {
  /** A frozen card pays nothing until it is unfrozen. */
  FREEZE_CARD(card: DebitCardRef): void;
  UNFREEZE_CARD(card: DebitCardRef): void;
  /** Each orders a new card to the address on file; sent again for the same card, no second one. */
  REPLACE_DAMAGED_CARD(card: DebitCardRef): void;
  /** These close the card too. */
  REPLACE_MISSING_CARD(card: DebitCardRef): void;
  REPLACE_STOLEN_CARD(card: DebitCardRef): void;
  /**
   * Orders the card that builds credit. Sent again, it orders no second one, but changes where that one
   * goes and how it is paid.
   */
  UPGRADE_TO_BUILDER_CARD(order: {
    mailing_address: ApplicationAddress;
    autopay_enabled: boolean;
  }): void;
};

/** Commands about a card that the customer is still to use, by their `command_name`. */
type NewCardCommands = {
  /** The card then takes the place of the one before. Sent again, it changes nothing more. */
  ACTIVATE_CARD(card: {
    last_four: string;
    /** MM/YY */
    expiration_date: string;
  }): { card_id?: string } | null;
  /** Replaces a temporary card. Sent again, it orders no second one. */
  ORDER_PERMANENT_CARD(order: { mailing_address: ApplicationAddress }): void;
  /** Goes through the card vault, which adds the number and the security code. */
  LINK_RETAIL_CARD(card: { user_id: string }): { card_id: string };
};

/** Commands about a customer's proof for a payment, by their `command_name`. */
type VerificationCommands = {
  VANTU_TO_VANTU_CANCEL_CUSTOMER_VERIFICATION(payment: { vantu_to_vantu_id: string }): void;
  /** Sends the push to a card, with the code that was texted for it. */
  DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION(proof: { debit_oct_out_id: string; otp: string }): void;
  DEBIT_OCT_RESEND_VERIFICATION_CODE(payment: { debit_oct_out_id: string }): void;
  DEBIT_OCT_CANCEL_CUSTOMER_VERIFICATION(payment: { debit_oct_out_id: string }): void;
};
