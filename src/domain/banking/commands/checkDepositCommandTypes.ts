type Session = { rdc_session_token: string };
type Device = { device_identifier: string; time_zone: string };
type Batch = { deposit_batch_id: string };

type DepositItem = Session &
  Device & {
    /** From the session's key of the pocket that the check goes to. */
    deposit_to_account_number_index: number;
    amount: number;
    front_base64_image: string;
    back_base64_image: string;
    description: string;
  };

export type CheckDepositSession = Session & {
  session_info: {
    account_keys: {
      /** The pocket's id. */
      tag: string;
      account_number_index: number;
    }[];
    /** What may be deposited, in dollars and in words. */
    customizable_message?: {
      message_limit_details: {
        type: 'CalendarDaily' | 'BusinessDaily' | 'Weekly' | 'Monthly';
        current: number;
      }[];
      message_limits: { current: number };
      message_text: string;
      /** For an amount above the limit. */
      error_text: string;
    };
  };
};

export type CheckDepositReply = {
  processed_state: string;
  deposit_history_items: { current_amount: number }[];
  receipt_number: string;
  deposit_item: { risk_factors: { localized_description: string }[]; check_number?: string };
};

/** Commands that put a photographed check into a pocket, by their `command_name`. */
export type CheckDepositCommands = {
  START_RDC_SESSION(device: { device_identifier: string }): CheckDepositSession;
  CREATE_RDC_DEPOSIT_ITEM(item: DepositItem): Batch;
  UPDATE_RDC_DEPOSIT(item: DepositItem & Batch): CheckDepositReply;
  CONFIRM_RDC_DEPOSIT(deposit: Session & Batch & Device & { pocket_id: string }): CheckDepositReply;
  CANCEL_RDC_DEPOSIT(deposit: Session & Batch): void;
};
