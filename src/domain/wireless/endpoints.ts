export const WIRELESS_BASE_URL = 'wireless/v1';

/** What the phone plan's service answers, below `WIRELESS_BASE_URL`. */
export const WIRELESS_PATHS = {
  SUBSCRIPTION: '/accounts/:wirelessId/subscription',
  /** Takes `source`. */
  PLAN: '/accounts/:wirelessId/plan',
} as const;

/** Where in the app a plan is asked for. */
export const WIRELESS_API_SOURCES = {
  INTERSTITIAL: 'interstitial',
  CHECKOUT: 'checkout',
  PLAN_CARD: 'plan_card',
  LANDING: 'landing',
  PAYMENTS: 'payments',
  PAYMENT_DETAIL: 'payment_detail',
} as const;

export type WirelessApiSource = (typeof WIRELESS_API_SOURCES)[keyof typeof WIRELESS_API_SOURCES];

export type WirelessSubscriptionStatus =
  'initiated' | 'active' | 'pending' | 'restricted' | 'ended';

export type WirelessPortingStatus =
  | 'draft'
  | 'pending'
  | 'informationRequired'
  | 'requested'
  | 'declined'
  | 'completed'
  | 'canceled'
  | 'expired';

/** How a number moves over from another carrier. */
export type WirelessPorting = {
  status: WirelessPortingStatus;
  phoneNumber?: string;
  donorProvider?: string;
  declinedCode?: string;
  declinedMessage?: string;
};

/** Times are ISO date-times. */
export type WirelessSubscription = {
  wireless_id: string;
  subscription_id: string;
  status: WirelessSubscriptionStatus;
  porting?: WirelessPorting | null;
  phone_number?: string;
  /** Null until the customer has installed it. */
  sim_installed_at?: string | null;
  activated_at?: string;
  created_at: string;
  canceled_at?: string | null;
  ended_at?: string | null;
  /** What is paid for. */
  current_period?: { start: string; end: string } | null;
};

export type WirelessPlan = {
  /** Cents, for one `validity`. */
  price: { amount: number };
  validity: { value: number; unit: string };
};
