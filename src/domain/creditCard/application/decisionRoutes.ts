import { PollingError } from '@/core/polling/PollingError';
import type { CreditCardApplication, CreditCardApplicationState } from './endpoints';

type DecisionPage = 'Accepted' | 'Declined' | 'CallStepUp' | 'VerifyIdentity' | 'Offer';

const PAGES: Partial<Record<CreditCardApplicationState, DecisionPage>> = {
  ACCEPTED: 'Accepted',
  DECLINED: 'Declined',
  CALL_OSN_STEP_UP_REQUIRED: 'CallStepUp',
  IDV_STEP_UP_REQUIRED: 'VerifyIdentity',
};

/**
 * Where an application goes on once its questions are answered. Nothing comes of the submit when
 * there was none, and the offer's page submits; whoever waits too long for a decision is to call.
 */
export async function pageOfDecision(
  submit: () => Promise<CreditCardApplication | undefined>,
): Promise<DecisionPage> {
  try {
    const application = await submit();
    return (application && PAGES[application.state]) ?? 'Offer';
  } catch (error) {
    if (error instanceof PollingError) return 'CallStepUp';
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
