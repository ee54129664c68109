import type { ApplicationAddress } from '@/core/profile/types';

/** What the banking service says of one customer, below `BANKING_BASE_URL`. */
export const BANKING_USER_PATHS = {
  USER: '/users/:userId',
  FEATURES: '/users/:userId/features',
  /** Readable before the customer has signed in all the way. */
  FEATURES_LIMITED: '/users/:userId/features/limited',
  PLUS_STATUS: '/users/:userId/plus-status',
} as const;

export type BankingUser = {
  role: 'BANKING_COMPLETE' | 'BANKING_LITE';
  /** The channel through which the customer came, such as "GROVANE_ASSOCIATE". */
  partner?: string;
  /** By which other customers find and pay this one. */
  username?: string;
  /** yyyy-MM-dd */
  account_open_date?: string;
  is_direct_deposit_setup_completed: boolean;
  home_address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
};

/** Switches of one account; anything but "AVAILABLE" is off. */
export type BankingUserFeatures = Record<string, string | undefined>;

/** Whether the customer has the paid tier, and whether pay comes in by direct deposit. */
export type BankingUserPlusStatus = { is_plus_user: boolean; is_paycheck_user: boolean };
