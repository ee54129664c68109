import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { isUndecided, isWaitOver } from '@/domain/onboarding/decisions';

/**
 * Gives a check for one wait, which is told each status that the application is seen in. The request
 * that the applicant has just met stands until the application has been taken again; seen after that, it
 * is a new one.
 */
export function makePollingBreakCheck(askedBy?: ApplicationStatus) {
  let lastStatus: ApplicationStatus | undefined;
  return function checkPollingBreak(status: ApplicationStatus): boolean {
    const isOldRequest = status === askedBy && !isUndecided(lastStatus);
    lastStatus = status;
    return isWaitOver(status) && !isOldRequest;
  };
}
