import type { Partner } from '@/core/products/partner';

/** Path of the query, below `ONBOARDING_BASE_URL`; takes `user_id`. */
export const WHO_AM_I_PATH = '/who-am-i';

/** How far a customer has come with a product. */
export const WhoAmIStatus = {
  Denied: 'APPLICATION_DENIED',
  InProgress: 'APPLICATION_IN_PROGRESS',
  Expired: 'APPLICATION_EXPIRED',
  /** The customer never applied. */
  NotFound: 'APPLICATION_NOT_FOUND',
  OnboardingComplete: 'ONBOARDING_COMPLETE',
} as const;
export type WhoAmIStatus = (typeof WhoAmIStatus)[keyof typeof WhoAmIStatus];

type ProductEntry = {
  status: WhoAmIStatus;
  /** Whether the product lets the customer into the app, which a denied application may still do. */
  has_app_access: boolean;
};

export type PosLoanSummary = {
  pos_loan_id: string;
  partner?: Partner;
  state: string;
  /** Whether the customer has proved who they are. */
  verified_user: boolean;
  facta_case?: boolean;
  is_expired?: boolean;
  requested_loan_amount?: number;
};

/** Where the signed-in customer stands with each product. */
export type WhoAmI = {
  products?: {
    demand_deposit_accounts?: ProductEntry & { application_id?: string };
    pos_loan?: {
      has_app_access: boolean;
      /** The current one comes first. */
      active_applications: PosLoanSummary[];
      /** The last one that is no longer active. */
      most_recent_application?: PosLoanSummary;
    };
    vantu_wallet?: ProductEntry & { channel?: string };
  };
};
