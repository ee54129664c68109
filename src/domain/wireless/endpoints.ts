import type { BankingPocket, PocketType } from '@/domain/banking/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';

export const WIRELESS_BASE_URL = 'wireless/v1';

/**
 * What the phone plan's service answers, below `WIRELESS_BASE_URL`. A customer's account with it begins with
 * the sign-up, whose pages hand its id on, and becomes an enrollment of the same id once a plan is bought.
 */
export const WIRELESS_PATHS = {
  AVAILABLE_PLAN: '/plans/available',
  CARRIERS: '/carriers',
  ACCOUNTS: '/accounts',
  /** Takes `source`. */
  PLAN: '/accounts/:wirelessId/plan',
  CHECKOUT_QUOTES: '/accounts/:wirelessId/checkout-quotes',
  SUBSCRIPTION: '/accounts/:wirelessId/subscription',
  CANCELLATION: '/accounts/:wirelessId/subscription/cancellation',
  PORTING: '/accounts/:wirelessId/porting',
  CONNECT_SESSIONS: '/accounts/:wirelessId/connect-sessions',
  SIM_CREDENTIALS: '/accounts/:wirelessId/sim-credentials',
  PAYMENTS: '/accounts/:wirelessId/payments',
  PORT_OUT_CREDENTIALS: '/accounts/:wirelessId/port-out-credentials',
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

/** Which of the customer's accounts with the phone plan is meant. */
export type WirelessAccount = { wirelessId: string };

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

/** The number to bring along, and the carrier that has it. */
export type WirelessPortingRequest = { phoneNumber: string; donorProvider: string };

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
  current_period?: { start?: string; end?: string } | null;
  /** Pays when the spending pocket can't. */
  backup_device?: FinancialDevice | null;
};

/** What the checkout orders, where there is a choice. */
export type WirelessOrder = { plan_id?: string };

/** Cents. */
type Money = { amount: number };

/** Also what the customer could buy. */
export type WirelessPlan = {
  /** For one `validity`. */
  price: Money;
  validity: { value: number; unit: string };
};

/** One of the taxes and fees. */
export type WirelessTaxItem = { jurisdiction: string; name: string; amount: Money };

/** What one period costs. */
export type WirelessPrice = {
  plan: Money;
  tax_items?: WirelessTaxItem[];
  /** All of `tax_items`. */
  taxes: Money;
  total: Money;
};

export type WirelessCheckoutQuotes = {
  quote: WirelessPrice & WirelessOrder;
  zarrowPockets?: (BankingPocket & { pocket_type: PocketType })[];
  financialDevices?: FinancialDevice[];
};

/** "PAID" and "SETTLED" are done. What it was made of isn't always told. */
export type WirelessPayment = Partial<WirelessPrice> & {
  payment_id?: string;
  payment_status: string;
  created_at?: string;
  period_start?: string;
  period_end?: string;
};

export type WirelessSimCredentials = { activationCode: string };

/** What another carrier asks for when the customer takes the number there. */
export type WirelessPortOutCredentials = { accountNumber: string; pin: string };

export type WirelessCarrier = { name: string };
export type WirelessCarriersReply = WirelessCarrier[] | Record<string, WirelessCarrier>;

export type GigsConnectSessionRequest = {
  /** Where the page leads in the end. */
  callbackUrl: string;
  intent: { type: 'completePorting'; completePorting: { subscription: string } };
};

/** A visit to the page on which a number transfer is completed. */
export type GigsConnectSession = { url: string; callbackUrl: string };
