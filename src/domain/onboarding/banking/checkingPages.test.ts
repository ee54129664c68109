/*
 * Checks which page follows a submitted application, given its status, the details asked for again
 * and what is known of the applicant.
 */
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { checkingPageAfterSubmission } from './checkingPages';

type Submitted = Pick<OnboardingApplication, 'status' | 'step_up_data'>;

/**
 * The cast lets a test give just the members that the choice of page reads; by default the
 * applicant is neither referred nor has a passcode.
 */
const pageOf = (submitted: Submitted, applicant = {}) =>
  checkingPageAfterSubmission(submitted as OnboardingApplication, applicant);

test('of several details that couldn’t be confirmed the first is asked for', () => {
  const status = 'APPLICATION_VERIFY_PII_REQUIRED';
  expect(pageOf({ status, step_up_data: { pii_fields: ['dob', 'name'] } })).toBe(
    'OnboardBankingVerifyDOB',
  );
  // With no detail named there is nothing to ask for, so the error page is expected.
  expect(pageOf({ status, step_up_data: { pii_fields: [] } })).toBe(
    'OnboardBankingApplicationError',
  );
});

// The last case sets both flags, which pins down that the passcode is looked at before the
// referral.
test('whoever was approved needs a passcode, but never a second one', () => {
  const approved = { status: 'APPLICATION_APPROVED' } as const;
  expect(pageOf(approved)).toBe('OnboardBankingSetPasscode');
  expect(pageOf(approved, { isReferred: true })).toBe('OnboardBankingReferAFriendSuccess');
  expect(pageOf(approved, { isReferred: true, hasPasscode: true })).toBe(
    'OnboardBankingEnterPasscode',
  );
});
