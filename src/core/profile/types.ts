export const ProfilePIIUpdateStatus = { OPEN: 'OPEN', RESTRICTED: 'RESTRICTED' } as const;
export type ProfilePIIUpdateStatus =
  (typeof ProfilePIIUpdateStatus)[keyof typeof ProfilePIIUpdateStatus];

export type AddressType = 'HOME' | 'MAILING';

/** An address as the back end holds it; `address2` is absent rather than empty. */
export type ApplicationAddress = {
  address1: string;
  address2?: string;
  city: string;
  state: string;
  postal_code: string;
  country_code: string;
};

export type ProfileUser = {
  /** Absent until the person has an account. */
  user_id?: string;
  first_name: string;
  last_name: string;
  preferred_name?: string;
  email: string;
  phone_number: string;
  home_address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
  /** Set when the back end filled the mailing address in itself. */
  is_fallback_mailing_address?: boolean;
  /** yyyy-MM-dd */
  dob?: string;
  last_four_ssn?: string;
  annual_income_dollars?: number;
  pii_update_status: ProfilePIIUpdateStatus;
  monogram_color_name?: string;
};

export type ProfileUserLimited = {
  preferred_name?: string;
  full_legal_name?: string;
  /** ISO date. */
  first_enrollment_date?: string;
};

export type ProfileFeatureFlags = {
  can_use_comms_push_subscription: boolean;
  show_banking_cross_sell: boolean;
  can_view_discover_tab_as_tamlo_only: boolean;
  tamlo_user_can_refer_friend: boolean;
  discover_social_proof_enabled: boolean;
  is_profile_restricted: boolean;
};
