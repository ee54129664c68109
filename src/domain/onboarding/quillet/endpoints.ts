import type { QuilletContext } from '@/core/onboarding/OnboardingState';

/** Below `ONBOARDING_BASE_URL`, where a service desk's consents are. */
export const CONSENT_PATHS = {
  /** Followed by the consent's id and `STATUS`. */
  CONSENT: '/webhooks/consent',
  STATUS: '/status',
  /** Takes `consent_id` in its body. */
  GRANT: '/webhooks/consent/grant',
} as const;

/** Below `BANKING_BASE_URL`, followed by the user's id. */
export const FUNDING_STATUS_PATH = '/funding-status';

export type ConsentArgument = { consent_id: string };

/** What the partner's service desk asks a customer to agree to. */
export type Consent = {
  status: 'PENDING' | 'GRANTED' | 'EXPIRED';
  /** What the customer came to the desk for; absent until the desk has said. */
  context?: QuilletContext;
  /** As the desk wrote it down. */
  phone_number: string;
  /** Dollars that a first check brings. */
  promotion_amount?: number;
};

/** Whether the desk has put money into the new account, and how. */
export type AccountFunding = {
  status: 'PENDING' | 'COMPLETED';
  funding_source?: 'CARD' | 'BARCODE';
  /** Dollars. */
  funding_amount?: number;
};
