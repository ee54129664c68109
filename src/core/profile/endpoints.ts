import type {
  AddressType,
  ApplicationAddress,
  ProfileFeatureFlags,
  ProfileUser,
  ProfileUserLimited,
} from './types';

/** Paths of the profile service, below `PROFILE_BASE_URL`. Updates are PATCH requests. */
export const PROFILE_PATHS = {
  USER: '/user',
  USER_ONBOARDING: '/user/onboarding',
  USER_LIMITED: '/user/limited',
  /** Takes `user_id`. */
  FEATURE_FLAGS: '/user/feature-flags',
  FEATURE_FLAGS_LIMITED: '/user/feature-flags/limited',

  UPDATE_EMAIL: '/user/onboarding/email',
  UPDATE_NAME: '/user/onboarding/name',
  UPDATE_DOB: '/user/onboarding/dob',
  UPDATE_SSN: '/user/onboarding/ssn',
  UPDATE_SSN_LAST_FOUR: '/user/onboarding/ssn-last-four',
  UPDATE_INCOME: '/user/onboarding/income',

  /** The open updates are refused once the personal details are locked. */
  UPDATE_OPEN_HOME_ADDRESS: '/user/open/home-address',
  UPDATE_OPEN_MAILING_ADDRESS: '/user/open/mailing-address',
  UPDATE_RESTRICTED_HOME_ADDRESS: '/user/restricted/home-address',
  UPDATE_RESTRICTED_MAILING_ADDRESS: '/user/restricted/mailing-address',
} as const;

export type ProfileUserReply = ProfileUser;
export type ProfileUserLimitedReply = ProfileUserLimited;
export type ProfileFeatureFlagsReply = ProfileFeatureFlags;
export type ProfileFeatureFlagsLimitedReply = Partial<ProfileFeatureFlags>;

export type UpdateEmailBody = { email: string };
export type UpdateNameBody = { first_name: string; last_name: string };
/** yyyy-MM-dd */
export type UpdateDobBody = { dob: string };
/** The whole tax id, with or without dashes. */
export type UpdateSsnBody = { ssn: string };
export type UpdateSsnLastFourBody = { last_four_ssn: string };
export type UpdateIncomeBody = { annual_income_dollars: number };
export type UpdateAddressBody = ApplicationAddress;

/** A command of the profile service, sent as `command_name`. */
export const VERIFY_ADDRESS_COMMAND = 'VERIFY_ADDRESS';

export type AddressVerificationRequest = {
  address: ApplicationAddress;
  address_type: AddressType;
  no_trace?: true;
};

export type AddressVerificationResponse = {
  /** Whether the address could be checked at all. */
  is_success: boolean;
  is_deliverable: boolean;
  is_po_box: boolean;
  is_commercial: boolean;
  is_private_mailbox: boolean;
  /** A business that receives mail for others. */
  is_cmra: boolean;
  suggested_address?: Omit<ApplicationAddress, 'country_code'> & { country_code?: string };
  /** Present when the suggestion differs from what was entered. */
  smarty_suggested_changes?: unknown;
};
