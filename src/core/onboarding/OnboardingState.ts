import type { Partner } from '@/core/products/partner';
import type { ShopperContext } from '@/core/products/partnerContexts';
import type { ProductType } from '@/core/products/productTypes';
import type { ApplicationAddress } from '@/core/profile/types';
import type { OnboardingApplication } from './OnboardingApplication';

export type QuilletContext = 'CHECK' | 'GENERIC' | 'GLOBAL_TRANSFER';

/** What a partner's app or a link hands over with the customer. */
export type PartnerHandover = {
  partnerChannel?: string;
  channel?: string;
  referralLink?: string;
  referralDetails?: { referralCode: string; campaignId: string };
  partnerAppVersion?: string;
  grovaneAppVersion?: string;
  consentId?: string;
  applicationLeadId?: string;
  partnerOnboardingReturnUrl?: string;
  incomingPhoneNumber?: string;
  posLoanOnboardingAuthCode?: string;
  shareProfile?: string;
  transactionId?: string;
  /** With the code, a partner vouches for who joins the wallet. */
  tamloOnboardingAuthCode?: string;
  tamloOnboardingSource?: string;
  /** Null when the link named none. */
  incomingProductIntentForAnalytics?: string | null;
};

/** All that a link can say of an onboarding. */
export type LinkHandover = PartnerHandover & { productIntent?: ProductType; partner?: Partner };

/** What the customer chose for a pay-later loan at the checkout. */
export type PosLoanCheckout = {
  posLoanId?: string;
  posLoanLoanAmount?: string;
  posLoanOfferId?: string;
  posLoanPaymentMethodAccountId?: string;
  /** Address of the truth-in-lending document. */
  posLoanTILUrl?: string;
};

/** The card that a customer bought in a store and activates. */
export type CardActivation = {
  /** Dollars that are on it. */
  funding_amount?: number;
  /** Part of the id of the card that the account then has. */
  incomm_id?: string;
};

/** A document, and what the back end answered when it was accepted. */
export type AcceptedTerms = { name: string; tc_id?: string; accepted_at?: string };

export type DDACrossSellEntryPoint = { trigger: string; payload?: unknown; exitTab?: string };

export type OnboardingRecord = LinkHandover &
  PosLoanCheckout & {
    entryPoint: string;
    applicationId?: string;
    application?: OnboardingApplication;
    tamloEntryPoint?: 'ecom' | 'organic';
    /** Set when the customer joins the wallet by its second version. */
    tamloV2EntryPoint?: string;
    /** Sign-in on the strength of what a partner knows of the customer. */
    tamloGrvPoweredAuthFlow: { isInFlow: boolean; emailOwnershipToken?: string };
    quilletContext?: QuilletContext;
    shopperContext?: ShopperContext;
    cardActivation?: CardActivation;
    mailingAddress?: { originalAddress: ApplicationAddress };
    acceptedTermsAndConditions?: AcceptedTerms[];
    onboardingFrontDoorState: { visited?: boolean; isGettingKYCRoute?: boolean };
    totalSteps: number;
    shouldSeeSpendDownPopover: boolean;
    ddaPartnerBank?: string;
    ddaCrossSellEntryPoint?: DDACrossSellEntryPoint;
    /** Route names in the order in which they were first visited. */
    visitedPages: string[];
    visitedPagesPosition: number;
  };

/** How far a customer has come with a checking account offered beside another product. */
export type DDACrossSellApplication = {
  isReapply: boolean;
  sawDeniedScreenThisSession: boolean;
  hasReviewedNameScreen: boolean;
  hasReviewedEmailScreen: boolean;
  hasReviewedContactInfoScreen: boolean;
  hasReviewedIdentityScreen: boolean;
  hasReviewedAddressScreen: boolean;
};

export type OnboardingState = {
  onboarding: OnboardingRecord;
  crossSell: { ddaApplications: Partial<Record<string, DDACrossSellApplication>> };
  /** What to do once the customer is in. */
  postOnboarding?: { channel?: string; productIntent?: ProductType };
};
