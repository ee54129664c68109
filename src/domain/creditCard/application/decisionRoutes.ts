import { PollingError } from '@/core/polling/PollingError';
import type { CreditCardApplication, CreditCardApplicationState } from './endpoints';

export type Decision = {
  page: 'Accepted' | 'Declined' | 'CallStepUp' | 'VerifyIdentity' | 'Offer';
  /** Then there is no way back to the questions. */
  isSubmitted: boolean;
};

const PAGES: Partial<Record<CreditCardApplicationState, Decision['page']>> = {
  ACCEPTED: 'Accepted',
  DECLINED: 'Declined',
  // Whoever has waited for a decision and got none is to call.
  DECISION_PENDED: 'CallStepUp',
  CALL_OSN_STEP_UP_REQUIRED: 'CallStepUp',
  IDV_STEP_UP_REQUIRED: 'VerifyIdentity',
};

export const decisionOf = ({ state }: CreditCardApplication): Decision => ({
  page: PAGES[state] ?? 'Offer',
  isSubmitted: true,
});

/**
 * Where an application goes on once its questions are answered. Nothing comes of the submit when
 * there was none, and the offer's page submits; whoever waits too long for a decision is to call.
 */
export async function decisionAfter(
  submit: () => Promise<CreditCardApplication | undefined>,
): Promise<Decision> {
  try {
    const application = await submit();
    return application ? decisionOf(application) : { page: 'Offer', isSubmitted: false };
  } catch (error) {
    const isUndecided = error instanceof PollingError && error.type !== 'UNINITIALIZED';
    if (isUndecided) return { page: 'CallStepUp', isSubmitted: true };
    throw error;
  }
}

/** What the applicant's host page is told when the application is left. */
export const CREDIT_CARD_ONBOARDING_EXIT_EVENTS = {
  CANCELLED: 'CUSTOMER_CANCELLED',
  FAILED_DECLINED: 'FAILED_DECLINED',
  CREDIT_CARD_ADDED: 'CREDIT_CARD_ADDED',
  CREDIT_CARD_ACCOUNT_CREATED: 'CREDIT_CARD_ACCOUNT_CREATED',
  /** Spelled so on the wire. */
  FAILED_PENDING_ACCEPTENCE: 'FAILED_PENDING_ACCEPTENCE',
  FAILED_PENDING: 'FAILED_PENDING',
  FAILED_OFFER_DECLINED: 'FAILED_OFFER_DECLINED',
  FAILED_WRONG_USER: 'FAILED_WRONG_USER',
} as const;
