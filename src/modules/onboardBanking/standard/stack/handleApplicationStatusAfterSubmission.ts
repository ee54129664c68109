import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { pageAfterSubmission } from '../../pageAfterSubmission';
import type { OnboardBankingRoutes } from '../../routes';

/** Those that open without being told anything. */
export type StatusPage = Exclude<
  keyof OnboardBankingRoutes,
  'AuthForOnboarding' | `OnboardBankingRecovery${string}`
>;

type Applicant = {
  /** By a friend, who is thanked for it. */
  isReferred: boolean;
  /** From an earlier try, which ended before the account was open. */
  hasPasscode: boolean;
};

/** Where an application that was submitted leads. */
export function handleApplicationStatusAfterSubmission(
  application: OnboardingApplication,
  { isReferred, hasPasscode }: Applicant,
): StatusPage {
  if (application.status !== ApplicationStatus.Approved) {
    return `OnboardBanking${pageAfterSubmission(application)}`;
  }
  if (hasPasscode) return 'OnboardBankingEnterPasscode';
  return isReferred ? 'OnboardBankingReferAFriendSuccess' : 'OnboardBankingSetPasscode';
}
