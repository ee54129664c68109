import type { ApplicationAddress } from '@/core/profile/types';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';

/** Somebody whose bills the customer pays. */
export type Biller = {
  biller_id: string;
  name: string;
  /** Of the customer's account with them. */
  account_number_last_four: string;
  payment_method: 'ELECTRONIC' | 'CHECK';
  /** How long a payment takes to get there. */
  delivery_days: number;
  /** The latest that was sent, whatever became of it. */
  last_payment?: TransactionListTransaction;
  /** The next that is still to be sent. */
  next_payment?: TransactionListTransaction;
};

export type NewBiller = {
  name: string;
  account_number: string;
  /** Either tells the bank whom to pay; without a phone number it mails checks to the address. */
  phone_number?: string;
  address?: ApplicationAddress;
};

/** Commands about bills, by their `command_name`. */
export type BillPayCommands = {
  /** Sent again for the same account, it adds none, and gives the biller that is there. */
  ADD_BILLER(biller: NewBiller): { biller_id: string };
  /** The money leaves at once, or on the date given, if the pocket then holds enough. */
  PAY_BILL(payment: {
    biller_id: string;
    pocket_id: string;
    /** Dollars. */
    amount: number;
    /** Local time with its offset; none to pay now. */
    payment_date?: string;
    /** New for each payment that the customer means to make. */
    idempotency_key: string;
  }): { estimated_payment_delivery: string };
};
