import {
  ApplicationStatus,
  isApplicationStatusDecisioned,
} from '@/core/onboarding/OnboardingApplication';

/** Nothing is decided then, but nothing will be before the applicant has done more. */
const WAITS_FOR_APPLICANT: ApplicationStatus[] = [
  ApplicationStatus.TCsRequired,
  ApplicationStatus.Expired,
];

/**
 * Gives a check for one wait, which is told each status that the application is seen in. The request
 * that the applicant has just met stands until the application has been taken again; seen after that, it
 * is a new one.
 */
export function makePollingBreakCheck(askedBy?: ApplicationStatus) {
  let lastStatus: ApplicationStatus | undefined;
  return function checkPollingBreak(status: ApplicationStatus): boolean {
    const isOldRequest = status === askedBy && lastStatus !== ApplicationStatus.Submitted;
    lastStatus = status;
    const isOver = isApplicationStatusDecisioned(status) || WAITS_FOR_APPLICANT.includes(status);
    return isOver && !isOldRequest;
  };
}
