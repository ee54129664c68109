import type { Partner } from '@/core/products/partner';
import type { OrrinContext } from '@/core/products/partnerContexts';
import type { ProductType } from '@/core/products/productTypes';
import type { ApplicationAddress } from '@/core/profile/types';
import type { CardActivation, QuilletContext } from './OnboardingState';

/** How far an application has come; the last ones ask for something before it is decided. */
export const ApplicationStatus = {
  Started: 'APPLICATION_STARTED',
  TCsRequired: 'APPLICATION_TCS_REQUIRED',
  Submitted: 'APPLICATION_SUBMITTED',
  Pending: 'APPLICATION_PENDING',
  Approved: 'APPLICATION_APPROVED',
  Denied: 'APPLICATION_DENIED',
  /** The card bought in a store still works. */
  DeniedWithTempCard: 'APPLICATION_DENIED_WITH_TEMP_CARD',
  Expired: 'APPLICATION_EXPIRED',
  ManualReviewRequired: 'APPLICATION_MANUAL_REVIEW_REQUIRED',
  DocumentReviewRequired: 'APPLICATION_DOCUMENT_REVIEW_REQUIRED',
  DocumentReviewResubmissionRequired: 'APPLICATION_DOCUMENT_REVIEW_RESUBMISSION_REQUIRED',
  DocumentReviewSubmitted: 'APPLICATION_DOCUMENT_REVIEW_SUBMITTED',
  EmployerDataRequested: 'APPLICATION_EMPLOYER_DATA_REQUESTED',
  IdentityVerificationRequired: 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED',
  VerifyPiiRequired: 'APPLICATION_VERIFY_PII_REQUIRED',
  FullSsnRequested: 'APPLICATION_FULL_SSN_REQUESTED',
  /** The wallet's own word. */
  WalletApproved: 'APPROVED',
} as const;
export type ApplicationStatus = (typeof ApplicationStatus)[keyof typeof ApplicationStatus];

/** At these a submitted application counts as decided. */
export const DecisionedApplicationStatus = {
  Approved: ApplicationStatus.Approved,
  Denied: ApplicationStatus.Denied,
  DocumentReviewSubmitted: ApplicationStatus.DocumentReviewSubmitted,
  EmployerDataRequested: ApplicationStatus.EmployerDataRequested,
  ManualReviewRequired: ApplicationStatus.ManualReviewRequired,
  VerifyPiiRequired: ApplicationStatus.VerifyPiiRequired,
  IdentityVerificationRequired: ApplicationStatus.IdentityVerificationRequired,
  FullSsnRequested: ApplicationStatus.FullSsnRequested,
} as const;
export type DecisionedApplicationStatus =
  (typeof DecisionedApplicationStatus)[keyof typeof DecisionedApplicationStatus];

export const isApplicationStatusDecisioned = (
  status?: string,
): status is DecisionedApplicationStatus =>
  Object.values<unknown>(DecisionedApplicationStatus).includes(status);

/** A document as it is accepted: this version of it, written as the back end writes it. */
export type TermsReference = { name: string; version: number | string };

/** The personal details that a customer may be asked for once more. */
export type PiiField = 'name' | 'dob' | 'tin';

/** Someone who applies for a product, with what they have told so far. */
export type OnboardingPerson = {
  person_id: string;
  user_id?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  phone_number?: string;
  /** Where they live. */
  address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
  /** yyyy-MM-dd */
  dob?: string;
  /** The whole tax id. */
  ssn?: string;
  tcs_required?: TermsReference[];
  /** What may no longer be changed. */
  locked_fields?: ('dob' | 'ssn')[];
};

export type OnboardingApplication = {
  application_id: string;
  status: ApplicationStatus;
  product_type?: ProductType;
  /** The app reads only the first. */
  people: OnboardingPerson[];
  /** Asks for more proof, the first field first. */
  step_up_data?: { pii_fields?: PiiField[] };
  /** Changes with every change of the application. */
  last_updated: string;
  /** `context` is what the customer came for, to the partner's service desk or from an employer. */
  referral_context?: { partner?: Partner; context?: QuilletContext | OrrinContext };
  /** The card from a store that was joined to it. */
  card_activation?: CardActivation;
  /** Names the decision that waits for an identity check. */
  decision_id?: string;
  partner_bank?: string;
};
