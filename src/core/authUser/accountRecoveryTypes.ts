import type { ApplicationAddress } from '@/core/profile/types';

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

export type AccountRecoveryCommands = {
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
