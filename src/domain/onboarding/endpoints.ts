import type {
  OnboardingApplication,
  TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import type { Partner } from '@/core/products/partner';
import type { ProductType } from '@/core/products/productTypes';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import type { Utms } from '@/core/store/slices/utmsSlice';
import type { CreditBuilderApplicationCommands } from '@/domain/creditBuilder/onboarding/endpoints';
import type { PosLoanCommands } from '@/domain/posLoan/inApp/endpoints';

/** Paths of the queries, below `ONBOARDING_BASE_URL`. */
export const ONBOARDING_PATHS = {
  /** Takes `user_id`. */
  WHO_AM_I: '/who-am-i',
  /** Followed by the application's id. */
  APPLICATIONS: '/applications',
  /** Takes `partner`, and where there is one `context` and `channel`. */
  VALUE_PROPOSITION: '/value-proposition',
  /** Takes `consent_id`. */
  APPLICATION_LEAD_ID: '/application-leads/id',
  /** Followed by the lead's id, for the two that follow. */
  APPLICATION_LEADS: '/application-leads',
  METADATA: '/metadata',
  RECIPIENT: '/recipient',
  /** Takes `user_id`, `product_type` and `partner_bank`. */
  REQUIRED_TERMS: '/required-terms',
  /** Takes `user_id`. */
  PARTNER_BANK: '/partner-bank/dda',
} as const;

export type ApplicationReply = Omit<OnboardingApplication, 'people'> &
  Partial<Pick<OnboardingApplication, 'people'>>;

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

export type ProductEntry = {
  status: WhoAmIStatus;
  /** Whether the product lets the customer into the app, which a denied application may still do. */
  has_app_access?: boolean;
};

export type PosLoanSummary = {
  pos_loan_id: string;
  partner?: Partner;
  state: string;
  /** Whether the customer has proved who they are. */
  verified_user: boolean;
  facta_case?: string;
  is_expired?: boolean;
  requested_loan_amount?: number;
};

/** By which whoever joins the wallet in a partner's checkout comes. */
export const CHECKOUT_CHANNEL = 'TAMLO_GROVANE_ECOMM';
/** That of who applies for the wallet on their own. */
export const ORGANIC_CHANNEL = 'TAMLO_ORGANIC';

/** Where the signed-in customer stands with each product. */
export type WhoAmI = {
  products?: {
    demand_deposit_accounts?: ProductEntry & { application_id?: string };
    pos_loan?: {
      has_app_access?: boolean;
      /** The current one comes first. */
      active_applications?: PosLoanSummary[];
      /** The last one that is no longer active. */
      most_recent_application?: PosLoanSummary;
    };
    vantu_wallet?: ProductEntry & { channel?: string };
  };
};

export type ValueProposition = {
  valuePropString?: string;
  moreDetailsLink?: string;
  moreDetailsString?: string;
};

/** What a partner told of the customer whom it sends. */
export type ApplicationLeadMetadata = {
  phone_number?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
};

/** What each accept command answers, if anything. */
export type TermsAcceptance = { tc_id?: string; accepted_at?: string };
/** As it is sent with the application. */
export type AcceptedDocument = TermsAcceptance & { name: string };

/** The short code of the bank that holds a customer's checking account. */
export type PartnerBankReply = { partner_bank: string };

type StartedApplication = { application_id: string };
type OfPerson = { application_id: string; person_id: string };

export type StartApplicationBody = {
  application_version: 'v2';
  product_intent?: ProductType;
  referred_application?: { type: string; application_lead_id: string };
  attribution?: Utms;
  loan_application?: { pos_loan_id: string };
  channel?: string;
  referrer_details?: { referral_code: string; campaign_id: string };
};

export type StartCrossSellApplicationBody = {
  user_id: string;
  tcs?: AcceptedDocument[];
  home_address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
  attribution?: Utms;
  partner_bank?: string;
  referred_application?: { type: string; application_lead_id: string };
  referrer_details?: { referral_code: string; campaign_id: string };
};

export type VerifyApplicationAddress = {
  address: ApplicationAddress;
  address_type?: 'HOME' | 'MAILING';
  application_id: string;
};

type ApplicationCommands = {
  /** Comes before the start of the application. */
  START_USER_APPLICATION(start: { partner?: Partner }): void;
  START_APPLICATION(start: StartApplicationBody): StartedApplication;
  /** A checking account for someone who holds another product. */
  START_CROSS_SELL_APPLICATION(start: StartCrossSellApplicationBody): StartedApplication;
  /** Done once for each customer; a second time is refused. */
  ASSIGN_DDA_PARTNER_BANK(of: {
    user_id: string;
    application_lead_partner?: Partner;
  }): PartnerBankReply;
  START_LEAD_APPLICATION(lead: { application_lead_id: string }): void;
  SYNC_LEAD_TO_EXISTING_APPLICATION(lead: { application_lead_id: string }): void;

  UPDATE_PERSON_NAME(update: OfPerson & { first_name: string; last_name: string }): void;
  UPDATE_PERSON_EMAIL(update: OfPerson & { email: string }): void;
  UPDATE_PERSON_DOB(update: OfPerson & { dob: string }): void;
  UPDATE_PERSON_SSN(update: OfPerson & { ssn: string }): void;
  UPDATE_HOME_ADDRESS(update: OfPerson & ApplicationAddress): void;
  UPDATE_MAILING_ADDRESS(update: OfPerson & ApplicationAddress): void;
  UPDATE_PRODUCT_TYPE(update: OfPerson & { product_type: ProductType }): void;
  /** Says less than the profile's own check. */
  VERIFY_ADDRESS(
    request: VerifyApplicationAddress,
  ): Pick<AddressVerificationResponse, 'is_success' | 'suggested_address'>;

  ACCEPT_TERMS_AND_CONDITIONS(document: TermsReference): TermsAcceptance;
  /** Callers read the application until it is decided. */
  SUBMIT_APPLICATION(
    submission: OfPerson & { tcs: AcceptedDocument[]; partner_app_version?: string },
  ): void;
  /** Details that the customer was asked for once more; the application is submitted again after. */
  SUBMIT_ADDITIONAL_PII_STEPUP(
    stepUp: OfPerson & {
      verify_pii: { first_name?: string; last_name?: string; dob?: string; tin?: string };
    },
  ): void;
  /** The customer would rather not prove who they are. */
  CANCEL_DOCUMENT_REVIEW(of: OfPerson): void;
  /** Sent by the card vault, which adds number and code to it. */
  LINK_CARD(link: { application_id: string }): { funding_amount: number; incomm_id: string };
};

/** What the partner that refers a customer knows of them. */
export type ReferredPerson = {
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
  home_address?: ApplicationAddress | null;
};

type CreatedReferral = StartedApplication & { user?: { phone_number?: string } };

type WalletCommands = {
  SUBMIT_TAMLO_APPLY(application: {
    /** Absent for customers who came on their own. */
    application_id?: string;
    attribution?: Utms;
    channel: string;
  }): { application_status: string };
  CLAIM_TAMLO_GROVANE_REFERRAL(referral: StartedApplication): { claim_status: string };
  CLAIM_TAMLO_CREWLINE_REFERRAL(referral: StartedApplication): {
    claim_status: string;
    user?: ReferredPerson;
  };
  CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL(referral: {
    grovane_auth_code: string;
    attribution?: Utms;
  }): CreatedReferral;
  CREATE_TAMLO_CREWLINE_ANONYMOUS_REFERRAL(referral: {
    crewline_data_token: string;
    attribution?: Utms;
  }): CreatedReferral;
};

type OnboardingCommands = ApplicationCommands &
  WalletCommands &
  CreditBuilderApplicationCommands &
  PosLoanCommands;
export type OnboardingCommandName = keyof OnboardingCommands;
export type OnboardingArguments<Name extends OnboardingCommandName> = Parameters<
  OnboardingCommands[Name]
>[0];
export type OnboardingReply<Name extends OnboardingCommandName> = ReturnType<
  OnboardingCommands[Name]
>;
