import type { ApplicationAddress } from '@/core/profile/types';

/** What the authentication service takes and answers, field for field. */

export const AUTHENTICATION_BASE_URL = 'authentication';
/** Followed by the user's id. */
export const AUTHENTICATION_USERS_PATH = '/users';

/** Links that the service sends by e-mail, without their leading slash. Each carries a `token`. */
export const MAGIC_LINK_PATH = 'link/auth/magic-link';
export const PASSCODE_RESET_LINK_PATH = 'link/auth/reset-passcode';

/** With what a customer signs in, as the authentication service knows it. */
export type AuthenticationUser = {
  email?: string;
  /** "+1" and ten digits. */
  phone_number?: string;
  has_passcode: boolean;
  has_verified_email: boolean;
  has_verified_phone_number: boolean;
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
  /** The name by which other customers find and pay this one. */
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

/** The name under which the identity provider knows the new passcode. */
export type PasscodeSet = { auth_properties: { username: string } };

/** Which last four digits prove who the customer is, with the field that answers each. */
export type PasscodeResetLastFourAnswer =
  | { type: 'LAST_FOUR_TIN'; last4_tin: string }
  | { type: 'LAST_FOUR_CARD'; last4_card: string }
  | { type: 'LAST_FOUR_WALLET_CARD'; last4_wallet_card: string };

export type PasscodeResetLastFourStatus = PasscodeResetLastFourAnswer['type'];

/** `decision_id` is that of the step being answered. */
export type PasscodeResetStepUp = { decision_id: string } & (
  | PasscodeResetLastFourAnswer
  /** Asks what came of the identity check. */
  | { type: 'IDENTITY_VERIFICATION' }
);

/**
 * What a customer who forgot the passcode must do next. The step just answered, again under the same
 * decision, means that the digits were wrong, or that nothing came of the identity check yet. Whoever
 * failed that one gets another decision.
 */
export type PasscodeResetStep =
  | { status: PasscodeResetLastFourStatus | 'IDENTITY_VERIFICATION'; decision_id: string }
  | { status: 'SET_PASSCODE'; reset_token: string }
  | { status: 'DECLINED' };

type PasscodeResetCommands = {
  /** With the token of a link, or of a finished proof, it needs no session. */
  START_PASSCODE_RESET(start: { reset_token?: string }): PasscodeResetStep;
  SUBMIT_PASSCODE_RESET_STEP_UP(answer: PasscodeResetStepUp): PasscodeResetStep;
  /** Takes the token of the step SET_PASSCODE. */
  RESET_PASSCODE(choice: { reset_token: string; passcode: string }): PasscodeSet;
};

/** Where the recovery started. */
export type AccountRecoveryDetailsOrigin = 'CROSS_SELL' | 'ONBOARDING';

/** How the existing account is to be confirmed. */
export type AccountRecoveryDetailsVerificationMethod = 'EMAIL' | 'IDV';

export type AccountRecoveryDetails = {
  origin: AccountRecoveryDetailsOrigin;
  verification_method: AccountRecoveryDetailsVerificationMethod;
};

export type DupeAccountCheck = ApplicationAddress & {
  application_id: string;
  first_name: string;
  last_name: string;
  dob: string;
  ssn: string;
  phone_number: string;
  email: string;
};

export type DupeAccountCheckReply = {
  account_recovery_required: boolean;
  /** Of the existing account, with most of it hidden. */
  email?: string;
};

type AccountRecoveryCommands = {
  /** Sends a code to the existing account's e-mail, when there is one. */
  CHECK_DUPE_ACCOUNT(check: DupeAccountCheck): DupeAccountCheckReply;
  /** Only tells whether there is one. */
  CHECK_DUPE_ACCOUNT_V2(
    check: DupeAccountCheck & { account_recovery_details?: AccountRecoveryDetails },
  ): DupeAccountCheckReply;
  /** Gives a token of the existing account, which its last four digits turn into a session. */
  VERIFY_ACCOUNT_RECOVERY_OTP(answer: { otp: string }): { access_token: string };

  /** Sends a code to the account that the application's check found; again to send another. */
  START_ACCOUNT_MERGE(application: { application_id: string }): { email: string };
  /**
   * Makes one account of both. Until that is done, refreshed tokens carry no user id; then they
   * carry that of the account that remains.
   */
  VERIFY_ACCOUNT_MERGE(answer: { application_id: string; otp: string }): void;
};

/** What a partner's page hands over with a customer who comes to open an account. */
export type PartnerLead = {
  auth_token?: string;
  product_types: string[];
  partner_id: string;
  signature: string;
  timestamp: string;
  shopper_context?: string;
  share_profile: boolean;
  transaction_id: string;
  partner_app_version?: string;
  /** The campaign fields that have a value. */
  metadata: Record<string, string>;
};

/** The answer to a service that asked for access to the customer's account. */
export type OauthAnswer = {
  status: string;
  state: string;
  client_id: string;
  error: string;
  error_description: string;
  error_uri: string;
};

type PartnerSignUpCommands = {
  SUBMIT_PARTNER_LEAD_OAUTH_CODE(lead: PartnerLead): { offers?: { redirect_url: string }[] };
  OAUTH_ACCEPT(answer: OauthAnswer): { redirect_uri: string };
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
