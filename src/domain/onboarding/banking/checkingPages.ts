import { createSelector } from '@reduxjs/toolkit';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectProductIntent, selectReferralDetails } from '@/core/onboarding/onboardingSelectors';
import type { RootState } from '@/core/store/rootReducer';
import { isSubmitted } from '../arrivals';
import { hasRequiredContactInfo, hasRequiredIdentityInfo } from './applicationRules';
import { type PageAfterSubmission, pageAfterSubmission } from './pageAfterSubmission';

/** For whoever isn't signed in to the app yet. */
export type CheckingPage = `OnboardBanking${
  | 'Name'
  | 'ContactInfo'
  | 'Identity'
  | 'ReferAFriendSuccess'
  | 'SetPasscode'
  | 'EnterPasscode'
  | PageAfterSubmission}`;

export type Applicant = {
  /** By a friend, who is thanked for it. */
  isReferred?: boolean;
  /** From an earlier try, which ended before the account was open. */
  hasPasscode?: boolean;
};

export const selectApplicant = createSelector(
  [
    selectProductIntent,
    selectReferralDetails,
    (state: RootState) => state.session.session?.passcodeUserEmail,
  ],
  (productIntent, referral, email): Applicant => ({
    isReferred: Boolean(productIntent && referral),
    hasPasscode: Boolean(email),
  }),
);

const QUESTIONS: CheckingPage[] = [
  'OnboardBankingName',
  'OnboardBankingContactInfo',
  'OnboardBankingIdentity',
];

/** The first question without an answer, after those before it; nothing once the application is in. */
export function questionsUpToNext(application: OnboardingApplication) {
  const [person] = application.people;
  if (!hasRequiredContactInfo(person)) return QUESTIONS.slice(0, 2);
  const isComplete = hasRequiredIdentityInfo(person) && isSubmitted(application);
  return isComplete ? undefined : QUESTIONS;
}

/** Where an application that was submitted leads. */
export function checkingPageAfterSubmission(
  application: OnboardingApplication,
  { isReferred, hasPasscode }: Applicant,
): CheckingPage {
  if (application.status !== ApplicationStatus.Approved) {
    return `OnboardBanking${pageAfterSubmission(application)}`;
  }
  if (hasPasscode) return 'OnboardBankingEnterPasscode';
  return isReferred ? 'OnboardBankingReferAFriendSuccess' : 'OnboardBankingSetPasscode';
}
