import type { VerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import type { ApplicationAddress } from '@/core/profile/types';
import type { PosLoanFinancialDevice } from '../transfers/accounts/posLoanFinancialDevice';

/** What the pay-later service takes and answers while somebody applies at a partner's, below `POS_LOAN_BASE_URL`. */
export const POS_LOAN_APPLICATION_PATHS = {
  APPLICATIONS: '/applications',
  APPLICATION: '/applications/:posLoanId',
  PROFILE: '/applications/:posLoanId/profile',
  PREFILL: '/applications/:posLoanId/prefill',
  PAYMENT_METHODS: '/applications/:posLoanId/payment-methods',
  /** Takes `requested_amount`. */
  OFFERS: '/applications/:posLoanId/offers',
  START: '/applications/:posLoanId/start',
  SUBMIT: '/applications/:posLoanId/submit',
  DATA_CORRECTION: '/applications/:posLoanId/data-correction',
  EMAIL_CODE: '/applications/:posLoanId/email-code',
  EMAIL_CODE_RESEND: '/applications/:posLoanId/email-code/resend',
  SMS_CODE: '/applications/:posLoanId/sms-code',
  SMS_CODE_RESEND: '/applications/:posLoanId/sms-code/resend',
  SELECT_OFFER: '/applications/:posLoanId/selected-offer',
  ACCEPT: '/applications/:posLoanId/accept',
  FACTA: '/applications/:posLoanId/fraud-alert',
  BANK_ACCOUNT: '/applications/:posLoanId/bank-account',
  RECOVERABLE_REJECTION: '/applications/:posLoanId/recoverable-rejection',
  /** Also for loans that were accepted long ago. */
  BARCODE: '/barcodes/:accountId',
} as const;

export const PosLoanState = {
  Open: 'OPEN',
  Started: 'STARTED',
  Processing: 'PROCESSING',
  Approved: 'APPROVED',
  Declined: 'DECLINED',
  Accepted: 'ACCEPTED',
  Withdrawn: 'WITHDRAWN',
  Expired: 'EXPIRED',
  Failed: 'FAILED',
  PendingDecision: 'PENDING_DECISION',
  /**
   * The credit file holds a fraud alert, and the applicant's phone number is the one it names. Loans in the app
   * know this and the next as one.
   */
  FactaMatchStepup: 'FACTA_MATCH_STEPUP',
  FactaMismatchStepup: 'FACTA_MISMATCH_STEPUP',
  EmailOTPStepup: 'EMAIL_OTP_STEPUP',
  SmsOTPStepup: 'SMS_OTP_STEPUP',
  IDVStepup: 'IDV_STEPUP',
  DataCorrectionStepup: 'DATA_CORRECTION_STEPUP',
  IncomeVerification: 'INCOME_VERIFICATION',
} as const;
export type PosLoanState = (typeof PosLoanState)[keyof typeof PosLoanState];

/** Until the applicant has told who they are. For a moment after that, the lender's copy may still say so. */
export const BEGUN_STATES: PosLoanState[] = [PosLoanState.Open, PosLoanState.Started];

/** How the lending partner says in what steps a loan is paid back. */
export const Cadence = { MONTHS: 'MONTHS', WEEKS: 'WEEKS', DAYS: 'DAYS' } as const;
export type Cadence = keyof typeof Cadence;

export type PosLoanScheduleItem = {
  /** yyyy-MM-dd */
  due_date: string;
  amount_due: number;
};

/** What a loan would cost. Amounts are dollars. */
export type PosLoanOffer = {
  offer_id: string;
  /** Percent; 0 is a loan without interest. */
  apr: number;
  total_amount: number;
  /** Paid at once. */
  down_payment_amount?: number;
  total_interest_amount: number;
  loan_principal_amount: number;
  /** All payments, or the first alone. */
  schedule?: PosLoanScheduleItem[];
  periodic_payment_amount: number;
  number_of_payments: number;
  /** One of the lending partner's, or one of our own loans'. */
  cadence: string;
  rank_order: number;
  allowed_payment_methods?: PosLoanPaymentKind[];
};
/**
 * With "POCKET" it is the customer's checking account with us, which only loans in the app take. A bank account is "ACH"
 * there, and "BANK_ACCOUNT" at a partner's.
 */
export type PosLoanPaymentKind = 'ACH' | 'BANK_ACCOUNT' | 'DEBIT' | 'POCKET';

/** The documents that come with a loan, by their names in `termsDocuments`. */
export type PosLoanTerms = {
  links?: Partial<Record<string, string>>;
  /** Fills the truth-in-lending document. */
  inline_agreement_data?: InlineAgreementData;
};
export type InlineAgreementData = { variable_name: string; value: string }[];

export type PosLoanDeclineReason =
  'UNFUNDABLE' | 'DELINQUENT' | 'SECURITY_FREEZE' | 'CREDIT_SCORE' | 'PROFILE_MISMATCH';

export type PosLoanApplication = {
  application_id: string;
  user_id?: string;
  state: PosLoanState;
  partner_channel?: string;
  /** Of loans that are applied for in the app. */
  partner?: string;
  /** What is to be financed; of an approved loan with the tax on it. */
  loan_amount?: number;
  requested_loan_amount?: number;
  verified_user?: boolean;
  /** Of a prequalification. */
  is_expired?: boolean;
  spending_power?: number;
  offers?: PosLoanOffer[];
  selected_offer_id?: string;
  pending_acceptance_requirements?: string[];
  tcs?: object;
  terms_and_conditions?: PosLoanTerms;
  buffer_tax_amount?: number;
  decline_reason?: PosLoanDeclineReason;
  /** Where the applicant can lift what stands in the way, such as a freeze of the credit file. */
  decline_recovery_action_url?: string;
  first_name?: string;
  phone_last_4?: string;
  /** The identity check that has to be taken. */
  persona?: { personaInquiryId: string; personaSessionToken: string };
  data_correction_profile?: PosLoanCorrection;
  /** What pays was refused, and the applicant may choose something else. */
  funding_source_rejection?: { is_recoverable: boolean };
};

type ProfileField<Value> = { value?: Value; editable?: boolean };

/** What is known of the applicant, and what they may change. */
export type PosLoanApplicationsProfile = {
  first_name?: ProfileField<string>;
  last_name?: ProfileField<string>;
  email?: ProfileField<string>;
  address?: ProfileField<VerifiedUSPSAddress>;
  /** yyyy-MM-dd */
  dob?: ProfileField<string>;
  last_four_ssn?: ProfileField<string>;
};

/** What has to be corrected comes as fields of a profile, or as their values alone. */
export type PosLoanCorrection = {
  [Field in keyof PosLoanApplicationsProfile]:
    | PosLoanApplicationsProfile[Field]
    | NonNullable<PosLoanApplicationsProfile[Field]>['value'];
};

export type PosLoanReply = { application: PosLoanApplication };

/** In place of an application, when the bank refused the card; the texts are the customer's. */
export type CardDeclinedReply = {
  application?: undefined;
  status: string;
  reason_title?: string;
  reason_text?: string;
};
export const DOWN_PAYMENT_DECLINED = 'DEBIT_CARD_AUTHORIZATION_DECLINED';

export type CreatePosLoanBody = {
  partner_channel?: string;
  loan_amount?: number;
  id_token?: string;
  metadata?: object;
  shopper_context?: string;
};

/** What the partner knows of its shopper. */
export type PosLoanPrefill = { phone_number?: string; first_name?: string; last_name?: string };

export type PosLoanApplicant = {
  first_name: string;
  last_name: string;
  email: string;
  /** yyyy-MM-dd */
  dob: string;
  /** Nine digits, or nothing where the back end has them. */
  ssn: string;
  address: ApplicationAddress;
  previous_address?: ApplicationAddress;
};

export type SubmitPosLoanBody = {
  applicant: PosLoanApplicant;
  grovane_app_version?: string;
  utm_medium?: string;
  accepted_tcs?: string[];
};

export type SelectOfferReply = PosLoanReply & {
  /** The applicant has something that may pay this offer. */
  has_funding_source_available?: boolean;
  allowed_payment_methods?: PosLoanPaymentKind[];
};

export type AcceptPosLoanBody = {
  payment_method: PosLoanFinancialDevice;
  autopay_enabled: boolean;
};

export type LinkPosLoanBankAccountBody = {
  pos_loan_id: string;
  account_number: string;
  routing_number: string;
};
export type LinkPosLoanBankAccountReply =
  PosLoanFinancialDevice | { status: 'DECLINED'; reason_title?: string; reason_text?: string };

/** By which a loan is paid with at the till. */
export type PosLoanBarcode = {
  status: 'PENDING' | 'READY' | 'USED' | 'EXPIRED';
  grovane_barcode_reference_id?: string;
  loan_amount?: number;
  /** ISO time. */
  expiration?: string;
};

/** Amounts that may be asked for, in dollars. */
export const INSTORE_LOAN_MIN_AMT = 50;
export const INSTORE_LOAN_MAX_AMT = 6000;
export const PREQUAL_LOAN_MIN_AMT = 100;
export const PREQUAL_V2_LOAN_MIN_AMT = 50;
export const PREQUAL_LOAN_MAX_AMT = 3000;
export const POS_LOAN_MAX_LIMIT = 3000;
export const POS_LOAN_MAX_INCOME = 99_999;
