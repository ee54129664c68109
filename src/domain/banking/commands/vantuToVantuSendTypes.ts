/*
 * Types the commands that pay people, from the sending to the proof that a held payment needs. A
 * send gives a `SendReply`; if that has a `verification`, its id and the payment's id go into a
 * `HeldSend`, which the verify and resend commands build on. `Send` has what both kinds of payment
 * share, and each command adds how it names the recipient.
 */
import type { BANKING_MONEY_MOVEMENT_STEP_UP_VERIFICATION_TYPE } from '@/core/api/constants/generalConstants';
import type { SendLimit } from '@/core/bankingUser/endpoints';
import type { VantuToVantuStatusReply } from './VantuToVantuStatus';

/** Below `BANKING_BASE_URL`. */
export const SEND_LIMITS_PATH = '/users/:userId/limits/vantu-to-vantu';

export type VantuToVantuSendLimits = {
  /** Dollars. */
  amount_limit: SendLimit;
  /** Payments a day. */
  velocity_limit: SendLimit;
};

/**
 * The keys of the constant, not its values, so an entry added there is allowed here too.
 */
export type StepUpVerificationType = keyof typeof BANKING_MONEY_MOVEMENT_STEP_UP_VERIFICATION_TYPE;

export type Send = {
  idempotency_key: string;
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
  /**
   * The compiler does not tie these to `verification_type`; whoever builds the object must fill
   * the field that fits it.
   */
  verification_data: { last_four_ssn?: string; otp?: string };
};

/** Commands that pay people, by their `command_name`. */
export type SendCommands = {
  VANTU_TO_VANTU_INTERNAL_SEND(send: Send & { recipient_username: string }): SendReply;
  VANTU_TO_VANTU_EXTERNAL_SEND(
    send: Send & { recipient_phone_number: string; recipient_display_name?: string },
  ): SendReply;
  /** Refused with `VERIFICATION_FAILED`, or `TOO_MANY_ATTEMPTS`, which ends the payment. */
  VANTU_TO_VANTU_VERIFY_INTERNAL_SEND(verification: SendVerification): void;
  VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND(verification: SendVerification): void;
  VANTU_TO_VANTU_RESEND_VERIFICATION_CODE(send: HeldSend): void;
  /** Refused like the others. */
  VANTU_TO_VANTU_VERIFY_RECIPIENT(answer: {
    user_id: string;
    recipient_username: string;
    /**
     * A string, so that leading zeros stay: "0042" as a number would be 42.
     */
    phone_number_last_four: string;
  }): void;
};
