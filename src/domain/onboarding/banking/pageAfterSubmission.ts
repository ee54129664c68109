import {
  ApplicationStatus,
  type OnboardingApplication,
  type PiiField,
} from '@/core/onboarding/OnboardingApplication';
import { logger } from './applicationRules';

/** Both flows have these, each with its own name before theirs. */
export type PageAfterSubmission =
  | 'ApplicationDenied'
  | 'ApplicationError'
  | 'ManualReview'
  | 'StartIdentityVerification'
  | 'VerifyName'
  | 'VerifyDOB'
  | 'VerifySSN';

const PAGE_OF_STATUS: Partial<Record<ApplicationStatus, PageAfterSubmission>> = {
  [ApplicationStatus.Denied]: 'ApplicationDenied',
  [ApplicationStatus.ManualReviewRequired]: 'ManualReview',
  [ApplicationStatus.DocumentReviewSubmitted]: 'ManualReview',
  [ApplicationStatus.IdentityVerificationRequired]: 'StartIdentityVerification',
  // Nobody else would ask for it.
  [ApplicationStatus.FullSsnRequested]: 'VerifySSN',
};

const PAGE_OF_DETAIL: Record<PiiField, PageAfterSubmission> = {
  name: 'VerifyName',
  dob: 'VerifyDOB',
  tin: 'VerifySSN',
};

/**
 * Where an application that was submitted leads, unless it is approved. One that isn't decided yet is
 * told of by e-mail.
 */
export function pageAfterSubmission({
  status,
  step_up_data,
}: OnboardingApplication): PageAfterSubmission {
  if (status !== ApplicationStatus.VerifyPiiRequired) {
    return PAGE_OF_STATUS[status] ?? 'ApplicationError';
  }
  const detail = step_up_data?.pii_fields?.[0];
  if (!detail) logger.error('Application property pii_fields is empty');
  return (detail && PAGE_OF_DETAIL[detail]) ?? 'ApplicationError';
}
