type LinkedAccount = { linked_account_id: string };

/** Commands on banks and employers outside, by their `command_name`. */
export type LinkedAccountCommands = {
  LINK_PLAID_ACCOUNT(account: {
    plaid_account_id: string;
    plaid_public_token: string;
  }): LinkedAccount & { status: string };
  VERIFY_PLAID_SAME_DAY_DEPOSIT(account: LinkedAccount): { status: string };
  UNLINK_LINKED_ACCOUNT(account: LinkedAccount): void;
  REMOVE_WALLET_DEVICE(card: { device_id: string }): void;
  /** Asks the other bank; an account that doesn't tell has no balance. */
  MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY(account: LinkedAccount): { balance?: number };

  CREATE_PINWHEEL_ACCESS_TOKEN(customer: { user_id: string }): { token: string };
  /** The one reply whose field isn't in snake case. */
  CREATE_ATOMIC_ACCESS_TOKEN(): { publicToken: string };
  CARD_SWITCHING_CREATE_EDIT_SESSION(session: {
    card_id: string;
    session_id: string;
    is_credit_card: boolean;
    credit_card_account_id?: string;
  }): { card_switching_session_id: string };
};
