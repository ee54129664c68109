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

export type RdcSessionRequest = Device & {
  /** What the firm that reads the photos wants to know of the phone. */
  account_holder_attributes: { name: string; value: string }[];
};

export type RdcLimitDetail = {
  type: 'CalendarDaily' | 'BusinessDaily' | 'Weekly' | 'Monthly';
  /** Dollars. */
  current: number;
};

/** Names the pockets that take checks, and what may be deposited now. */
export type RdcSession = Session & {
  session_info: {
    account_keys: {
      /** The pocket's id. */
      tag: string;
      account_number_index: number;
    }[];
    /** What may be deposited, in dollars and in words. */
    customizable_message?: {
      message_limit_details: RdcLimitDetail[];
      message_limits?: { current: number };
      message_text: string;
      /** For an amount above the limit. */
      error_text: string;
    };
  };
};

/** Only the last one means that the check isn't deposited. */
export type ProcessedState =
  'UNPROCESSED' | 'PROCESSED_OK' | 'PROCESSED_NEEDS_REVIEW' | 'PROCESSED_REJECTED';

export type RdcDepositResult = {
  processed_state: ProcessedState;
  deposit_history_items?: { current_amount: number }[];
  receipt_number?: string;
  deposit_item?: { risk_factors?: { localized_description: string }[]; check_number?: string };
};

/**
 * Commands that put a photographed check into a pocket, by their `command_name`. Its batch id stands
 * for the check: whatever is sent under it, the check is deposited once.
 */
export type CheckDepositCommands = {
  START_RDC_SESSION(device: RdcSessionRequest): RdcSession;
  /** Hands in the photos. Nothing is deposited yet. */
  CREATE_RDC_DEPOSIT_ITEM(item: DepositItem): Batch;
  /** Takes the place of what was handed in, and deposits it unless the check is accepted already. */
  UPDATE_RDC_DEPOSIT(item: DepositItem & Batch): RdcDepositResult;
  /** Deposits what was handed in. Sent again, it only tells the verdict again. */
  CONFIRM_RDC_DEPOSIT(deposit: Session & Batch & Device & { pocket_id: string }): RdcDepositResult;
  CANCEL_RDC_DEPOSIT(deposit: Session & Batch): void;
};
