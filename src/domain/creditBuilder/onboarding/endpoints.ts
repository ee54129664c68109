import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import type { Utms } from '@/core/store/slices/utmsSlice';
import type { LinkedAccount } from '@/domain/banking/endpoints';

/** How far an application for the credit builder has come. */
export const CreditBuilderState = {
  NonExistent: 'NON_EXISTENT',
  Submitted: 'SUBMITTED',
  Approved: 'APPROVED',
  Declined: 'DECLINED',
  Accepted: 'ACCEPTED',
  Expired: 'EXPIRED',
  Failed: 'FAILED',
  /** The credit file holds a fraud alert, which names the applicant's phone number or another one. */
  FactaMatchedNumber: 'FACTA_MATCHED_NUMBER',
  FactaMismatchedNumber: 'FACTA_MISMATCHED_NUMBER',
} as const;
export type CreditBuilderState = (typeof CreditBuilderState)[keyof typeof CreditBuilderState];

/** The reasons for a refusal about which there is more to say than that it was one. */
export const CreditBuilderDeclineReason = {
  AgeRestriction18: 'AGE_RESTRICTION_18',
  AgeRestriction21: 'AGE_RESTRICTION_21',
  StateRestriction: 'STATE_RESTRICTION',
  CreditFreeze: 'CREDIT_FREEZE',
} as const;

/** What an approved applicant can open. Amounts are dollars. */
export type CreditBuilderOffer = {
  offer_id: string;
  monthly_payment_amount: number;
  number_of_payments: number;
  /** All payments together, which the customer gets back in the end. */
  total_amount: number;
  /** Interest and fees. */
  finance_charge: number;
  /** yyyy-MM-dd */
  first_payment_date: string;
};

/** The customer's last application. */
export type CreditBuilderApplication = {
  state: CreditBuilderState;
  /** Absent as long as nobody has applied. */
  credit_builder_id?: string;
  decline_reason?: string;
  /** Both come with the approval. */
  offer?: CreditBuilderOffer;
  tcs_required?: TermsReference[];
};

/** Below `ONBOARDING_BASE_URL`. */
export const CREDIT_BUILDER_APPLICATION_PATHS = {
  /** Takes `user_id`. */
  LATEST: '/credit-builder-applications/latest',
  /** Where the loan agreement with its costs can be read. */
  TIL: '/credit-builder-applications/:creditBuilderId/til',
} as const;

/** The account that pays, by its kind. */
export type SelectedPaymentDetails =
  | { type: 'BANKING_POCKET_AGGREGATE'; pocket_id: string }
  | { type: 'BANKING_DEBIT_WALLET_DEVICE_AGGREGATE'; device_id: string }
  | { type: 'BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE'; linked_account_id: string };

type OfApplication = { credit_builder_id: string };

export type CreditBuilderApplicationCommands = {
  /** Callers read the application until it is decided. */
  CB_APPLY(applicant: {
    user_id: string;
    /** What brought the customer here. */
    attribution?: Utms;
  }): OfApplication;
  /** The applicant has read that there is a fraud alert. */
  CB_ACKNOWLEDGE_FACTA(application: OfApplication): void;
  /** Opens the account. */
  CB_ACCEPT(
    acceptance: OfApplication & {
      offer: CreditBuilderOffer;
      selected_payment: { details: SelectedPaymentDetails; autopay_enabled: boolean };
      /** Each document that was accepted, by its name, with the id of the acceptance. */
      tcs: Record<string, string>;
    },
  ): void;
  CB_LINK_PLAID_ACCOUNT(
    account: OfApplication & {
      user_id: string;
      plaid_account_id: string;
      plaid_public_token: string;
    },
  ): {
    linked_account: Pick<LinkedAccount, 'linked_account_id' | 'status' | 'display_name'>;
  };
  TRACK_USER_SAW_CREDIT_BUILDER_INFORMATION(seen: { metadata: Record<string, unknown> }): void;
};
