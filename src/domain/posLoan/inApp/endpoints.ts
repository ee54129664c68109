import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import type { Partner } from '@/core/products/partner';
import type { BankingPocket, LinkedAccount, WalletDevice } from '@/domain/banking/endpoints';
import type { SelectedPaymentDetails } from '@/domain/creditBuilder/onboarding/endpoints';
import type { AcceptedDocument, PosLoanSummary } from '@/domain/onboarding/endpoints';
import type { PosLoanOffer } from '../endpoints';

/** Below `ONBOARDING_BASE_URL`. */
export const IN_APP_LOAN_PATHS = {
  LOAN: '/pos-loans/:posLoanId',
  PAYMENT_METHODS: '/pos-loans/:posLoanId/payment-methods',
  /** Takes `requested_amount`. */
  OFFERS: '/pos-loans/:posLoanId/offers',
} as const;

/** A loan that is applied for in the app. Amounts are dollars. */
export type PosLoan = PosLoanSummary & {
  /** What is to be financed; of an approved loan at the till with the tax on it. */
  loan_amount?: number;
  approved_loan_tax_amount?: number;
  /** The most that a prequalified customer can have, and what offers are first made for. */
  approved_loan_amount?: number;
  default_offer_amount?: number;
  first_name?: string;
  phone_last_4?: string;
  /** What the customer agrees to by applying. */
  tcs_required?: TermsReference[];
  offers?: PosLoanOffer[];
  selected_offer_id?: string;
};

/** What the customer has that could pay the loan, each by its id. */
export type PosLoanPaymentMethods = {
  pockets: Record<string, BankingPocket>;
  plaid_linked_accounts: Record<string, LinkedAccount>;
  debit_wallet_devices: Record<string, WalletDevice>;
};

type OfLoan = { pos_loan_id: string };

/** A loan that no shop has ordered. */
export type LoanOrder = {
  /** As a number, or as it was typed. */
  loan_amount: number | string;
  partner: Partner;
  shopper_context?: 'VANTU_APP_SPENDING_POWER_CARD';
};

/** Goes on with a loan that a shop has ordered, or asks for a new one. */
export type StartPosLoanBody = OfLoan | LoanOrder;

export type PosLoanCommands = {
  START_POS_LOAN(start: StartPosLoanBody): { pos_loan: PosLoan };
  /** Callers read the loan until it is decided, here and after the next three. */
  SUBMIT_POS_LOAN(application: OfLoan & { tcs: AcceptedDocument[] }): { pos_loan: PosLoan };
  ACCEPT_POS_LOAN(
    acceptance: OfLoan & {
      selected_offer_id: string;
      payment_method: { details: SelectedPaymentDetails; autopay_enabled: boolean };
      tcs: AcceptedDocument[];
    },
  ): void;
  ACKNOWLEDGE_POS_LOAN_FACTA(loan: OfLoan): { pos_loan: PosLoan };
  POS_LOAN_COLLECT_INCOME(
    income: OfLoan & { income_interval: 'MONTHLY'; income_amount: number },
  ): void;
  GET_OR_CREATE_POS_LOAN_TIL(offer: OfLoan & { offer_id: string }): { signed_url: string };
  LINK_MANUAL_ACCOUNT_FOR_POS_LOAN(
    account: OfLoan & {
      user_id: string;
      account_number: string;
      routing_number: string;
      /** The same for each try with the same numbers, so that they are linked once. */
      idempotency_key: string;
    },
  ): { linked_account: LinkedAccount };
};
