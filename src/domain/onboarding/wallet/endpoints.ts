import type { Utms } from '@/core/store/slices/utmsSlice';

/** Below `ONBOARDING_BASE_URL`. */
export const ANONYMOUS_FLAGS_PATH = '/anonymous-feature-flags';

/** Which back end takes in those whom a partner sends; any other answer means the general one. */
export type AnonymousFeatureFlags = { 'tamlo-partner-onboarding-api'?: 'zarrow' | 'halden' };

/** Below `TAMLO_BASE_URL`. */
export const REFERRAL_PATHS = {
  /** Followed by the referral's id to claim it. */
  REFERRALS: '/onboarding/v1/referrals',
  /** Followed by the referral's id. */
  SUBMISSION: '/onboarding/v1/referrals/submission',
} as const;

/** How an application for the wallet ends there. */
export const ApplicationStatus = {
  Approved: 'APPROVED',
  Denied: 'DENIED',
  Submitted: 'SUBMITTED',
} as const;

export type WalletDecision = {
  application_status: (typeof ApplicationStatus)[keyof typeof ApplicationStatus];
};

type Attributed = { attribution?: Utms };

export type NewReferral = Attributed & { grovane_auth_code: string };

export type CreatedHaldenReferral = { referral_id: string; user?: { phone_number?: string } };

export type ReferredApplication = Attributed & { referral_id: string; channel: string };
