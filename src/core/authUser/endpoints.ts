import type { AccountRecoveryCommands } from './accountRecoveryTypes';
import type { PartnerSignUpCommands } from './partnerSignUpTypes';
import type { PasscodeResetCommands, PasscodeSet } from './passcodeResetTypes';

/** What the authentication service takes and answers, field for field. */

export const AUTHENTICATION_BASE_URL = 'authentication';
/** Followed by the user's id. */
export const AUTHENTICATION_USERS_PATH = '/users';

/**
 * Links that the service sends by e-mail, without their leading slash. The first carries `token` in
 * its query, the second `resetToken`.
 */
export const MAGIC_LINK_PATH = 'link/auth/magic-link';
export const PASSCODE_RESET_LINK_PATH = 'link/auth/reset-passcode';

/** With what a customer signs in, as the authentication service knows it. */
export type AuthenticationUser = {
  email: string;
  /** "+1" and ten digits. */
  phone_number: string;
  has_passcode: boolean;
  has_verified_email: boolean;
  has_verified_phone_number: boolean;
  /** The name by which other customers find and pay them. */
  username?: string;
};

/** Proves that the customer owns a new e-mail or phone number; good for one change. */
type OwnershipProof = { ownership_token: string };
type ContactUpdate = OwnershipProof & {
  /** Only after the identity step-up that the same update asked for. */
  stepup_decision_id?: string;
};

type AccountCommands = {
  CREATE_USER(user: {
    force_create_user: boolean;
    product_intent?: string;
    is_front_door_eligible: boolean;
  }): void;
  CLAIM_UNAUTHENTICATED_USER(claim: { email_ownership_token: string; passcode: string }): {
    passcode_user_email: string;
  };
  SET_PASSCODE(choice: { passcode: string }): PasscodeSet;
  UPDATE_USERNAME(choice: { username: string }): void;

  /** Answers where the link went, with most of the address hidden. */
  START_MAGIC_LINK_STEP_UP(command: { command_name: 'START_MAGIC_LINK_STEP_UP' }): {
    email: string;
  };
  /** Signs in all the way; the session that asked for the link learns it when it's refreshed. */
  COMPLETE_MAGIC_LINK_STEP_UP(link: { token: string }): void;
};

type ContactCommands = {
  START_EMAIL_OWNERSHIP(contact: { email: string }): void;
  VERIFY_EMAIL_OWNERSHIP(answer: { email: string; otp: string }): OwnershipProof;
  UPDATE_EMAIL(update: ContactUpdate): void;
  DISASSOCIATE_EMAIL(from: { user_id: string }): void;

  START_PHONE_NUMBER_OWNERSHIP(contact: { phone_number: string }): void;
  VERIFY_PHONE_NUMBER_OWNERSHIP(answer: { phone_number: string; otp: string }): OwnershipProof;
  UPDATE_PHONE_NUMBER(update: ContactUpdate): void;
  DISASSOCIATE_PHONE_NUMBER(from: { user_id: string }): void;
};

/** Every command by its `command_name`; all go to the service's one command path. */
export type AuthenticationCommands = AccountCommands &
  ContactCommands &
  PasscodeResetCommands &
  AccountRecoveryCommands &
  PartnerSignUpCommands;

export type AuthenticationCommandName = keyof AuthenticationCommands;
export type ArgumentsOf<Name extends AuthenticationCommandName> = Parameters<
  AuthenticationCommands[Name]
>[0];
export type ReplyTo<Name extends AuthenticationCommandName> = ReturnType<
  AuthenticationCommands[Name]
>;
