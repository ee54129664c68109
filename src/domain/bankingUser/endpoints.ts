import type { ApplicationAddress } from '@/core/profile/types';

/** What the banking service says of one customer, below `BANKING_BASE_URL`. */
export const BANKING_USER_PATHS = {
  USER: '/users/:userId',
  FEATURES: '/users/:userId/features',
  /** Readable before the customer has signed in all the way. */
  FEATURES_LIMITED: '/users/:userId/features/limited',
  PLUS_STATUS: '/users/:userId/plus-status',
  DEBIT_OCT_LIMITS: '/users/:userId/limits/debit-oct',
  DEBIT_AFT_LIMITS: '/users/:userId/limits/debit-aft',
  ACH_LIMITS: '/users/:userId/limits/ach',
  ROUND_UPS: '/users/:userId/round-ups',
  PHYSICAL_CARD: '/users/:userId/physical-card',
} as const;

/** Why a feature of the checking account is in or out of service; only the first code counts. */
export type BankingFeatureAvailability = {
  feature: string;
  availability: { applied_codes?: (string | null)[] };
};

export type BankingUser = {
  role: 'BANKING_COMPLETE' | 'BANKING_LITE';
  /** The channel through which the customer came, such as "GROVANE_ASSOCIATE". */
  partner?: string;
  sponsor_bank?: { short_code?: 'LEAD' | 'CCB' };
  has_grovane_associate_benefits?: boolean;
  is_grovane_money_services_customer?: boolean;
  /** By which other customers find and pay this one. */
  username?: string;
  /** A day, also as its midnight in UTC. */
  account_open_date?: string;
  account_ever_funded?: boolean;
  /** Pay comes in by direct deposit. */
  is_paycheck_user?: boolean;
  is_direct_deposit_user?: boolean;
  is_direct_deposit_setup_completed: boolean;
  is_card_switching_onboarding_completed?: boolean;
  is_vantu_to_vantu_onboarding_completed?: boolean;
  /** The same for paying the phone's contacts who don't use the app. */
  is_vantu_to_vantu_external_onboarding_completed?: boolean;
  /** There once the customer can send money abroad. */
  global_transfer?: { profile_id?: string };
  is_overdraft_eligible?: boolean;
  /** Dollars that a purchase may go beyond the balance. */
  overdraft_protection_amount?: number;
  /** Savings cover what checking lacks. */
  is_savings_backup_enabled?: boolean;
  home_address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
  /** Features with something to say; the others are in service. */
  features?: BankingFeatureAvailability[];
};

/** Whether the customer has the paid tier, and whether pay comes in by direct deposit. */
export type BankingUserPlusStatus = {
  is_plus_user: boolean;
  is_paycheck_user?: boolean;
} & PlusProgress;

/** How near the customer is to having the paid tier for another month. */
export type PlusProgress = {
  /** Dollars of direct deposits that count towards the goal. */
  current_month_amount?: number;
  current_month_paycheck_amount_goal?: number;
  /** MM-yyyy */
  evaluation_month?: string;
  /** When the customer had it for the first time. */
  first_granted_date?: string;
};

/** Dollars that may be moved in thirty days, and what is left of them. */
export type SendLimit = { amount?: number; remaining?: number };

/** With the least that one pull from a card may take. */
export type DebitAFTSendLimits = SendLimit & { minimum_amount?: number };

/** Dollars saved by rounding up purchases. */
export type BankingUserRoundups = { amount_total?: number };

/** Where a new debit card is. */
export const CardTrackingState = {
  Ordered: 'ORDERED',
  Shipped: 'SHIPPED',
  Arrived: 'ARRIVED',
} as const;
export type CardTrackingState = (typeof CardTrackingState)[keyof typeof CardTrackingState];

export type BankingUserPhysicalCard = {
  /** Of the card that was ordered last. */
  tracking_state?: CardTrackingState;
  days_since_ordered?: number;
  /** The customer holds a temporary card, and whether the lasting one is ordered. */
  temporary_card?: { is_replacement_requested: boolean };
};
