import {
  ApplicationStatus,
  type OnboardingApplication,
  type PiiField,
} from '@/core/onboarding/OnboardingApplication';
import type { InAppOnboardBankingRoutes } from '../../routes';

type StatusPage = Exclude<
  keyof InAppOnboardBankingRoutes,
  `InAppOnboardBankingRecovery${string}` | 'InAppOnboardBankingSetPasscode'
>;

const PAGE_OF_STATUS: Partial<Record<ApplicationStatus, StatusPage>> = {
  [ApplicationStatus.Denied]: 'InAppOnboardBankingApplicationDenied',
  [ApplicationStatus.ManualReviewRequired]: 'InAppOnboardBankingManualReview',
  [ApplicationStatus.IdentityVerificationRequired]: 'InAppOnboardBankingStartIdentityVerification',
  // Nobody else would ask for it.
  [ApplicationStatus.FullSsnRequested]: 'InAppOnboardBankingVerifySSN',
};

const PAGE_OF_DETAIL: Record<PiiField, StatusPage> = {
  name: 'InAppOnboardBankingVerifyName',
  dob: 'InAppOnboardBankingVerifyDOB',
  tin: 'InAppOnboardBankingVerifySSN',
};

/**
 * Where an application that was submitted leads, unless it is approved. One that isn't decided yet is
 * told of by e-mail.
 */
export function handleApplicationStatusAfterSubmission({
  status,
  step_up_data,
}: OnboardingApplication): StatusPage {
  const detail = step_up_data?.pii_fields?.[0];
  const page =
    status === ApplicationStatus.VerifyPiiRequired && detail
      ? PAGE_OF_DETAIL[detail]
      : PAGE_OF_STATUS[status];
  return page ?? 'InAppOnboardBankingApplicationError';
}
