import type { CryptoOrder } from '@/domain/crypto/endpoints';
import type { GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import type { InvestTransaction } from '@/domain/invest/endpoints';
import type { TransactionListTransaction } from './endpoints';

/** One transaction with all that is known of it. */
export type BankingTransactionDetails = TransactionListTransaction & {
  pocket_name?: string;
  transaction_owner?: { first_name?: string };
  trace_id?: string;
  /** Rows that the back end words itself, in place of the app's own. */
  client_display?: { details?: { title: string; value: string }[] };
  pos_geo?: PosGeo;

  /** What this one is the fee, the refund or the cover of. */
  originating_transaction?: TransactionListTransaction;
  /** What came of this one, such as its fee. */
  linked_transaction?: TransactionListTransaction;
  crypto_order?: CryptoOrder;
  invest_transaction?: InvestTransaction;

  vantu_to_vantu_details?: {
    counter_party_full_name?: string;
    counter_party_first_name?: string;
    /** What the sender wrote. */
    note?: string;
    /** What the recipient answered. */
    recipient_message?: string;
  };
  /** The card that money was pushed to. */
  wallet_device_details?: PaymentCard;
  /** The card that money was added from. */
  debit_aft_source_details?: PaymentCard;
  cash_advance_details?: {
    source_account_display_name?: string;
    destination_account_display_name?: string;
    transaction_type_display?: string;
  };
  bill_pay_details?: {
    biller_id?: string;
    payment_method?: string;
    estimated_payment_delivery?: string;
    payment_completed_date?: string;
  };
  mailed_check?: MailedCheck;
  global_transfer_details?: GlobalTransferDetails;
};

export type PaymentCard = { issuer?: string; network_name?: string; last4?: string };

/** The address of a shop. */
export type PosGeo = Partial<
  Record<'address1' | 'city' | 'state' | 'postal_code' | 'country', string>
>;

/** A paper check that the bank mails for the customer. */
export type MailedCheck = {
  estimated_arrival_date: string;
  check_timeline?: MailedCheckStep[];
  recipient: {
    name: string;
    address1?: string;
    city?: string;
    state?: string;
    postal_code?: string;
  };
  memo?: string;
};

export type MailedCheckStep = {
  /** The step's title. */
  description?: string;
  /** Missing while the step is still ahead. */
  complete_date?: string;
  /** "GREEN_PATH" for the normal course, "RED_PATH" for a failure. */
  status_group?: string;
};

export type TransactionDetailsArgs = {
  transactionId: string;
  sequenceNumber: string | number;
  userId: string;
  type?: string;
};
