import type { BANKING_MONEY_MOVEMENT_STEP_UP_VERIFICATION_TYPE } from '@/core/api/constants/generalConstants';
import type { SendLimit } from '@/domain/bankingUser/endpoints';

/** The people whom a customer can pay, below `BANKING_BASE_URL`. */
export const CONTACT_PATHS = {
  /** App users in the customer's synced contacts, and those with whom money was exchanged. */
  USER_CONTACTS: '/vantu-to-vantu/contacts',
  RECENT_CONTACTS: '/vantu-to-vantu/recent-contacts',
  /** Takes `search`: a whole user name, or "+1" and ten digits. */
  FIND_USER: '/vantu-to-vantu/user-search',
} as const;

export type ContactsReply = { contacts: VantuContact[] };
export type FindUserReply = { user: VantuContact | null };

/** Someone who uses the app too, as the back end tells of them. */
export type VantuContact = {
  is_vantu_user: true;
  /** Money and QR codes go by it. */
  username: string;
  first_name: string;
  last_name: string;
  /** Shown before the last name. */
  preferred_name: string;
  /** "+1" and ten digits; only of people whose number the customer has. */
  phone_number?: string;
  monogram_color_name?: string | null;
  /** Only of people with whom money was exchanged. */
  last_transacted_datetime?: string | null;
  has_recently_registered?: boolean;
};

/** A contact of the phone who doesn't use the app, and is paid by phone number. */
export type NonVantuContact = {
  is_vantu_user: false;
  record_id: string;
  first_name: string;
  last_name: string;
  display_name: string;
  /** As typed on the phone. */
  phone_numbers: { label: string; number: string }[];
};

export type DirectoryItem = VantuContact | NonVantuContact;

/** How far a payment to a person has come. Those named external go to a phone number. */
export const VantuToVantuStatus = {
  INITIAL_EMPTY_STATUS: 'INITIAL_EMPTY_STATUS',
  MOVE_FUND_STARTED: 'MOVE_FUND_STARTED',
  MOVE_FUND_COMPLETED: 'MOVE_FUND_COMPLETED',
  MOVE_FUND_FAILED: 'MOVE_FUND_FAILED',
  /** Held until the sender has proven who they are. */
  MOVE_FUND_VERIFICATION_REQUIRED: 'MOVE_FUND_VERIFICATION_REQUIRED',
  EXTERNAL_MOVE_FUND_STARTED: 'EXTERNAL_MOVE_FUND_STARTED',
  EXTERNAL_MOVE_FUND_REQUESTED: 'EXTERNAL_MOVE_FUND_REQUESTED',
  /** The recipient has been told, and has yet to claim the money. */
  EXTERNAL_MOVE_FUND_IN_PROGRESS: 'EXTERNAL_MOVE_FUND_IN_PROGRESS',
  EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED: 'EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED',
} as const;
export type VantuToVantuStatus = keyof typeof VantuToVantuStatus;

export type VantuToVantuStatusReply = { status: VantuToVantuStatus };

/** Below `BANKING_BASE_URL`. */
export const SEND_LIMITS_PATH = '/users/:userId/limits/vantu-to-vantu';

export type VantuToVantuSendLimits = {
  /** Dollars. */
  amount_limit?: SendLimit;
  /** Payments a day. */
  velocity_limit: SendLimit;
};

export type StepUpVerificationType = keyof typeof BANKING_MONEY_MOVEMENT_STEP_UP_VERIFICATION_TYPE;

export type Send = {
  user_id: string;
  source_pocket_id: string;
  /** Dollars. */
  amount: number;
  note?: string;
  recipient_first_name?: string;
  recipient_last_name?: string;
};

export type SendReply = VantuToVantuStatusReply & {
  vantu_to_vantu_id: string;
  /** What the sender must prove while the payment is held. */
  verification?: { verification_id: string; verification_type: StepUpVerificationType };
};

export type HeldSend = { user_id: string; vantu_to_vantu_id: string; verification_id: string };

export type SendVerification = HeldSend & {
  verification_type: StepUpVerificationType;
  verification_data: { last_four_ssn?: string; otp?: string };
};

/** Commands that pay people, by their `command_name`. */
export type SendCommands = {
  VANTU_TO_VANTU_INTERNAL_SEND(send: Send & { recipient_username: string }): SendReply;
  VANTU_TO_VANTU_EXTERNAL_SEND(
    send: Send & { recipient_phone_number: string; recipient_display_name?: string },
  ): SendReply;
  /** Refused like any code that money waits for; the last wrong one ends the payment. */
  VANTU_TO_VANTU_VERIFY_INTERNAL_SEND(verification: SendVerification): void;
  VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND(verification: SendVerification): void;
  VANTU_TO_VANTU_RESEND_VERIFICATION_CODE(send: HeldSend): void;
  /** Refused like the others. */
  VANTU_TO_VANTU_VERIFY_RECIPIENT(answer: {
    user_id: string;
    recipient_username: string;
    phone_number_last_four: string;
  }): void;
};

type Customer = { user_id: string };

/** Commands that get a customer ready to pay people, by their `command_name`. All may be repeated. */
export type VantuToVantuOnboardingCommands = {
  /** The user name follows a moment later. */
  VANTU_TO_VANTU_COMPLETE_ONBOARDING(customer: Customer): void;
  /** The customer was told that people outside the app get a text in their name. */
  VANTU_TO_VANTU_COMPLETE_EXTERNAL_SEND_ONBOARDING(customer: Customer): void;
  /** Replaces the numbers of the last sync. Each is "+1" and ten digits. */
  VANTU_TO_VANTU_SYNC_CONTACTS(addressBook: Customer & { phone_numbers: string[] }): void;
};
