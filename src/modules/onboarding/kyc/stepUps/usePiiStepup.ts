/*
 * Takes a corrected detail through the whole step-up: send it, wait for the application to change,
 * submit again, then poll the status until an outcome can be opened. The order matters, as the
 * application that is submitted again is read from the store only after that wait. The polling
 * check lives in a ref that each submission renews, and the round counter tells the forms when to
 * start over.
 */
import { useRef, useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { logFailure } from '@/core/logger/logFailure';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { useAwaitApplication } from '@/domain/onboarding/answers/useAwaitApplication';
import {
  type CorrectedDetails,
  toVerifyPii,
} from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import { useSubmitAdditionalPiiStepupMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useGetAcceptedTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useSendApplication } from '@/domain/onboarding/submission/useSendApplication';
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
  const getAcceptedTCs = useGetAcceptedTCs();
  const sendApplication = useSendApplication();
  const openOutcome = useOpenOutcome();
  const [round, setRound] = useState(1);

  // A ref, because the check remembers the last status: that memory has to outlast renders. A
  // check is made at every render, but useRef keeps only the first.
  const checkPollingBreak = useRef(makePollingBreakCheck(askedBy));
  const wait = useStatusWait({
    // Goes through the ref at each call, so a check put in by a later submission is the one used.
    isOver: ({ status }) => checkPollingBreak.current(status),
    onOver(application) {
      // Goes from 1 to 2 after the first wait. The forms have it as their key, so they are empty
      // if the same screen asks again.
      setRound((last) => last + 1);
      void openOutcome(application);
    },
  });

  const [handleSubmit, isSending] = useStepTask(async (form: CorrectedDetails) => {
    const applicant = getApplicant();
    // Taken before the detail is sent, as the wait below compares against it. Read afterwards, it
    // could already be the new value, and no change would be seen.
    const before = getApplication()?.last_updated;
    await submitPii({ ...applicant, verify_pii: toVerifyPii(form) })
      .unwrap()
      .catch(logFailure(logger, 'Unable to resubmit PII.'));
    // Any other last_updated counts as the change. If the wait fails, that is only logged, and the
    // submission goes on with what the store holds.
    await awaitApplication(
      applicant.application_id,
      ({ last_updated }) => last_updated !== before,
    ).catch(() => logger.warn('The application doesn’t show the new PII yet'));
    const application = getApplication();
    await sendApplication(application, await getAcceptedTCs(application)).catch(
      logFailure(logger, 'Unable to resubmit application during PII step-up.'),
    );
    // Renewed before the wait starts: the old check may remember an undecided status, and would
    // then take the request just answered for a new one.
    checkPollingBreak.current = makePollingBreakCheck(askedBy);
    wait.start();
  });
  // Sending ends once the wait has been started, so both flags are needed to keep the form busy
  // throughout.
  return { handleSubmit, isBusy: isSending || wait.isWaiting, round };
}
