export const RECIPIENT_MESSAGE_MAX_LENGTH = 30;

/** What a customer can do from the details of a transaction, by `command_name`. */
export type TransactionCommands = {
  /** The recipient's one answer to a payment; a second one is refused. */
  VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE(reply: {
    vantu_to_vantu_id: string;
    message: string;
  }): void;
  /** Takes back a transfer that `is_cancelable`; its details then have a `canceled_date`. */
  CANCEL_TRANSACTION(transaction: { trn_id: string; sequence_number: number }): void;
};
