import {
  ApplicationStatus,
  type OnboardingApplication,
  type PiiField,
} from '@/core/onboarding/OnboardingApplication';
import type { OnboardBankingRoutes } from '../../routes';

/** Those that open without being told anything. */
export type StatusPage = Exclude<
  keyof OnboardBankingRoutes,
  'AuthForOnboarding' | `OnboardBankingRecovery${string}`
>;

const PAGE_OF_STATUS: Partial<Record<ApplicationStatus, StatusPage>> = {
  [ApplicationStatus.Denied]: 'OnboardBankingApplicationDenied',
  [ApplicationStatus.ManualReviewRequired]: 'OnboardBankingManualReview',
  [ApplicationStatus.DocumentReviewSubmitted]: 'OnboardBankingManualReview',
  [ApplicationStatus.IdentityVerificationRequired]: 'OnboardBankingStartIdentityVerification',
  [ApplicationStatus.FullSsnRequested]: 'OnboardBankingVerifySSN',
};

const PAGE_OF_DETAIL: Record<PiiField, StatusPage> = {
  name: 'OnboardBankingVerifyName',
  dob: 'OnboardBankingVerifyDOB',
  tin: 'OnboardBankingVerifySSN',
};

type Applicant = {
  /** By a friend, who is thanked for it. */
  isReferred: boolean;
  /** From an earlier try, which ended before the account was open. */
  hasPasscode: boolean;
};

/** Where an application that was submitted leads; one that isn't decided yet is told of by e-mail. */
export function handleApplicationStatusAfterSubmission(
  { status, step_up_data }: OnboardingApplication,
  { isReferred, hasPasscode }: Applicant,
): StatusPage {
  if (status === ApplicationStatus.Approved) {
    if (hasPasscode) return 'OnboardBankingEnterPasscode';
    return isReferred ? 'OnboardBankingReferAFriendSuccess' : 'OnboardBankingSetPasscode';
  }
  const detail = step_up_data?.pii_fields?.[0];
  if (status === ApplicationStatus.VerifyPiiRequired && detail) return PAGE_OF_DETAIL[detail];
  return PAGE_OF_STATUS[status] ?? 'OnboardBankingApplicationError';
}
