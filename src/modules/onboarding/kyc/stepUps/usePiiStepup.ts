import { useRef, useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplication,
  selectApplicationPersonTCNamesRequired,
  selectOnboardingState,
} from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { useAwaitApplication } from '@/domain/onboarding/answers/useAwaitApplication';
import {
  type CorrectedDetails,
  toVerifyPii,
} from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import {
  useSubmitAdditionalPiiStepupMutation,
  useSubmitApplicationMutation,
} from '@/domain/onboarding/onboardingCommandsApi';
import { useAcceptTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useStatusWait } from '@/domain/onboarding/submission/useStatusWait';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { makePollingBreakCheck } from './checkPollingBreak';

const logger = new EnhancedLogger({ namespace: 'Onboarding PII Stepup', teamTag: 'DOR' });

/** Sends a detail that was asked for once more, submits again and shows what becomes of it. */
export function usePiiStepup(askedBy: ApplicationStatus) {
  const getApplicant = useApplicant();
  const getApplication = useLazySelector(selectApplication);
  const [submitPii] = useSubmitAdditionalPiiStepupMutation();
  const awaitApplication = useAwaitApplication();
  const resubmit = useResubmission();
  const openOutcome = useOpenOutcome();
  const [round, setRound] = useState(1);

  const checkPollingBreak = useRef(makePollingBreakCheck(askedBy));
  const wait = useStatusWait({
    isOver: ({ status }) => checkPollingBreak.current(status),
    onOver(application) {
      setRound((last) => last + 1);
      void openOutcome(application);
    },
  });

  const [handleSubmit, isSending] = useStepTask(async (form: CorrectedDetails) => {
    const applicant = getApplicant();
    const before = getApplication()?.last_updated;
    const { error } = await submitPii({ ...applicant, verify_pii: toVerifyPii(form) });
    if (error) {
      // The customer has been told already.
      logger.error('Unable to resubmit PII.', { error });
      return;
    }
    await awaitApplication(
      applicant.application_id,
      ({ last_updated }) => last_updated !== before,
    ).catch(() => logger.warn('The application doesn’t show the new PII yet'));
    if (!(await resubmit(applicant))) return;
    checkPollingBreak.current = makePollingBreakCheck(askedBy);
    wait.start();
  });
  return { handleSubmit, isBusy: isSending || wait.isWaiting, round };
}

function useResubmission() {
  const getRequiredTerms = useLazySelector(selectApplicationPersonTCNamesRequired);
  const getOnboarding = useLazySelector(selectOnboardingState);
  const acceptTerms = useAcceptTCs(logger);
  const [submitApplication] = useSubmitApplicationMutation();

  /** Whether the application was taken. */
  return async (applicant: { application_id: string; person_id: string }): Promise<boolean> => {
    // They were accepted on the review, which may have been before the app was closed.
    const accepted = getOnboarding().acceptedTermsAndConditions;
    const tcs = accepted ?? (await acceptTerms(getRequiredTerms()));
    const { error } = await submitApplication({ ...applicant, tcs });
    if (error) logger.error('Unable to resubmit application during PII step-up.', { error });
    return !error;
  };
}
