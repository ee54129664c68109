import {
  ApplicationStatus,
  isApplicationStatusDecisioned,
} from '@/core/onboarding/OnboardingApplication';

/**
 * Gives a check for one wait, which is told each status that the application is seen in. The request
 * for a detail stands until the application has been taken again; seen after that, it is a new one.
 */
export function makePollingBreakCheck(askedBy: ApplicationStatus) {
  let lastStatus: ApplicationStatus | undefined;
  return function checkPollingBreak(status: ApplicationStatus): boolean {
    const isOldRequest = status === askedBy && lastStatus !== ApplicationStatus.Submitted;
    lastStatus = status;
    return isApplicationStatusDecisioned(status) && !isOldRequest;
  };
}
