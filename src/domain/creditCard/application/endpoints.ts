/** What the card service answers of applications, below `CREDIT_CARD_BASE_URL`. */
export const APPLICATION_PATHS = {
  APPLICATIONS: '/applications',
  APPLICATION: '/applications/:applicationId',
  SUBMIT: '/applications/:applicationId/submit',
  ACCEPT: '/applications/:applicationId/accept',
  EMAIL: '/applications/:applicationId/email',
  VERIFY_SSN: '/applications/:applicationId/verify-ssn',
  /** The identity check is over: the application may be decided. */
  PERSONA: '/applications/:applicationId/persona/submit',
  /** What a partner knew of somebody whom it sent. */
  LEAD: '/application-leads/:leadId',
  /** The firm offer of a person, who needn't be signed in; then it takes their `sig`. */
  QUICK_SCREEN: '/quick-screen/:userId',
  QUICK_SCREEN_DECLINE: '/quick-screen/:userId/decline',
  QUICK_SCREEN_ACTIONS: '/quick-screen/:userId/actions',
} as const;

export const CREDIT_CARD_APPLICATION_FLOWS = [
  'PRE_QUALIFICATION',
  /** The customer holds a firm offer. */
  'QUICK_SCREEN',
  'DIRECT_APPLY',
] as const;
export type CreditCardApplicationFlow = (typeof CREDIT_CARD_APPLICATION_FLOWS)[number];

export type CreditCardApplicationState =
  | 'STARTED'
  | 'DECISION_PENDED'
  /** An offer awaits the customer's word. */
  | 'APPROVED'
  | 'ACCEPTED'
  | 'DECLINED'
  | 'IDV_STEP_UP_REQUIRED'
  /** The card's bank wants to speak with the customer. */
  | 'CALL_OSN_STEP_UP_REQUIRED';

/** The spend card is the retail partner's own, which only pays there. */
export type CreditCardOfferType = 'CASH_REWARDS' | 'GROVANE_SPEND';

/** Amounts are dollars. */
export type CreditCardOffer = {
  /** Replies may leave it to what stands beside the offer. Whoever reads one finds it. */
  card_type?: CreditCardOfferType;
  /** Of a cash-rewards card, which is priced in two tiers. */
  card_tier?: 'TIER_1' | 'TIER_2';
  /** Percent, for purchases. */
  annual_percentage_rate: number;
  credit_limit: number;
  /** What can be spent until the account is set up. */
  temporary_credit_limit?: number;
  annual_fee: number;
  /** Where the customer reads why others pay less. */
  risk_based_pricing_url?: string;
  /** yyyy-MM-dd; the last day on which it can be taken. */
  expires_at?: string;
};

export type CreditCardApplication = {
  application_id: string;
  state: CreditCardApplicationState;
  application_flow: CreditCardApplicationFlow;
  /** The first one counts. */
  offers?: CreditCardOffer[];
  /** Where the card's bank is to be called. */
  phone_number?: string;
  persona_details?: {
    inquiry_id: string;
    session_token: string;
    /** The customer has been through the identity check. */
    submitted: boolean;
  };
};

export type CreditCardApplicationReply = { application: CreditCardApplication };

export type SubmitApplicationBody = {
  device_fingerprint: string;
  /** Spelled so by the service. */
  quickScreenAcceptenceId?: string;
  quickScreenOfferType?: CreditCardOfferType;
};

type LeadAddress = {
  address1: string;
  address2?: string;
  city: string;
  state: string;
  postal_code: string;
  country_code: string;
};

/** An offer made without asking the customer to apply; there may be none. */
export type CreditCardQuickScreenDetails = {
  offer_type: CreditCardOfferType;
  offer_details: CreditCardOffer;
  acceptance_id: string;
  first_name: string;
  last_name: string;
  email?: string;
  address?: LeadAddress;
} | null;

export type QuickScreenAction = 'FOOC_PAGE_LANDED' | 'FOOC_ACCEPTED' | 'FOOC_DECLINED';

export type CreditCardApplicationLead = {
  profile_data: { first_name?: string; last_name?: string; email?: string; address?: LeadAddress };
};
