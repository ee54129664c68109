import { useEffect, useRef, useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import {
  ApplicationStatus,
  type OnboardingApplication,
  type TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationStatus,
  selectDDACrossSellEntryPoint,
  selectIsOnboardingRetail,
  selectIsOrganicOnboardingFlow,
  selectPartner,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { isSubmitted } from '@/domain/onboarding/arrivals';
import { isUndecided } from '@/domain/onboarding/decisions';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useReadApplicationToSend } from '@/domain/onboarding/submission/newTerms';
import { useAcceptTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useSendApplication } from '@/domain/onboarding/submission/useSendApplication';
import { useStatusWait } from '@/domain/onboarding/submission/useStatusWait';
import { useStopForAccountMerge } from '@/domain/onboarding/submission/useStopForAccountMerge';
import { useStopForExistingAccount } from '@/domain/onboarding/submission/useStopForExistingAccount';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { makePollingBreakCheck } from '../stepUps/checkPollingBreak';

const logger = baseLogger.extend('DDA Application Submission');

/** Submits the application in hand, once, and leads to what is decided. */
export function useReviewSubmission(documents: TermsReference[]) {
  const { startTimeTracking } = useTimeTracker();
  const readApplication = useReadApplicationToSend();
  const stopForOtherAccount = useStopForOtherAccount();
  const acceptTerms = useAcceptTCs();
  const sendApplication = useSendApplication();
  const leaveIfRefused = useLeaveIfRefused();
  const openOutcome = useOpenOutcome();
  const isForLoan = isPosLoanFlow(useAppSelector(selectPartner));
  const checkPollingBreak = useRef(makePollingBreakCheck());
  const wait = useStatusWait({
    // Of a loan the lender decides, whose word is read after this wait.
    isOver: ({ status }) => (isForLoan && isUndecided(status)) || checkPollingBreak.current(status),
    onOver: (application) => void openOutcome(application),
  });
  useResumedWait(wait.start);

  const [submit, isSubmitting] = useStepTask(async () => {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    const application = await readApplication();
    if (!application) {
      logger.error("Couldn't submit application, there's no application object");
    } else if (await stopForOtherAccount(application)) return;
    const tcs = await acceptTerms(documents);
    await sendApplication(application, tcs).catch(leaveIfRefused);
    logger.info('Banking onboarding v1 application submitted', {
      meta: { banking_onboarding_version: '1', application_status: ApplicationStatus.Submitted },
    });
    const isIn = application && isSubmitted(application);
    checkPollingBreak.current = makePollingBreakCheck(isIn ? undefined : application?.status);
    wait.start();
  });
  return { submit, isBusy: isSubmitting || wait.isWaiting };
}

/** Of an application that isn't taken as it is, who came on their own has no more to do here. */
function useLeaveIfRefused() {
  const isOrganic = useAppSelector(selectIsOrganicOnboardingFlow);
  const { exitOnboarding } = useExitOnboarding();
  return (error: unknown): never => {
    const isRefused = typeof readMember(error, 'status') === 'number';
    logger.error('Application submission failed', { error });
    if (isOrganic && isRefused) exitOnboarding();
    throw error;
  };
}

/** Gives a function that sends whoever has another account there, and says whether it did. */
function useStopForOtherAccount() {
  const { partner } = useGetPartner();
  const isRetail = useAppSelector(selectIsOnboardingRetail);
  const isCrossSell = useAppSelector(selectDDACrossSellEntryPoint) !== undefined;
  const stopForExistingAccount = useStopForExistingAccount();
  const stopForAccountMerge = useStopForAccountMerge();
  return async (application: OnboardingApplication): Promise<boolean> => {
    // It doesn't matter for a loan, or for a card from the store.
    if (isRetail) logger.info('Skipping account recovery check for retail flow');
    if (isPosLoanFlow(partner) || isRetail) return false;
    // Once it is in, the account that is found may be the one that it has opened.
    if (isSubmitted(application)) return false;
    return isCrossSell ? stopForAccountMerge() : stopForExistingAccount(application);
  };
}

/** Whoever comes back before their application is decided has nothing to submit, only to wait. */
function useResumedWait(start: () => void) {
  const [status] = useState(useAppSelector(selectApplicationStatus));
  const latestStart = useLatestRef(start);
  useEffect(() => {
    if (isUndecided(status)) latestStart.current();
  }, [status, latestStart]);
}
