/*
 * Gives the organic review step a submit handler that works in a fixed order: start the timer,
 * read the application, look for an existing account, submit, then act on the decision. A missing
 * application or a stop by the account check ends the run before anything is submitted. Failures
 * from submitting and from handling the decision meet in one catch, which shows the error and
 * chooses between staying on the step and leaving onboarding.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { selectApplication, selectIsOnboardingRetail } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { AcceptTermsAndConditionsFailedError } from '@/domain/onboarding/onboardingErrors';
import { useHandleOrganicDecisioning } from '@/domain/onboarding/submission/useHandleOrganicDecisioning';
import { useOrganicOnboardingApplicationSubmission } from '@/domain/onboarding/submission/useOrganicOnboardingApplicationSubmission';
import { useStopForExistingAccount } from '@/domain/onboarding/submission/useStopForExistingAccount';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

const logger = baseLogger.extend('Onboarding');

/** Submits the application of someone who came on their own, and shows how it ended. */
export function useSubmitOrganic(termsAndConditionDocs: TermsReference[]) {
  const dispatch = useAppDispatch();
  const { startTimeTracking } = useTimeTracker();
  // Called inside the handler, so the application is looked up at the press instead of being
  // captured at render.
  const getApplication = useLazySelector(selectApplication);
  const isRetail = useAppSelector(selectIsOnboardingRetail);
  const stopForExistingAccount = useStopForExistingAccount();
  const submit = useOrganicOnboardingApplicationSubmission();
  const handleDecision = useHandleOrganicDecisioning();
  const { exitOnboarding } = useExitOnboarding();

  return async function handleSubmitOrganic() {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    const application = getApplication();
    // Only the first person counts. A missing application and an empty people list both give
    // undefined here, and both end in the branch below.
    const personId = application?.people[0]?.person_id;
    if (!application || !personId) {
      logger.error("Couldn't submit application, there's no application object");
      dispatch(showErrorModal());
      return;
    }
    // Awaited ahead of the submission, since a truthy answer has to end the handler while nothing
    // has been sent yet.
    if (isRetail) logger.info('Skipping account recovery check for retail flow');
    else if (await stopForExistingAccount(application)) return;

    try {
      const decided = await submit({ application, personId, termsAndConditionDocs });
      // Awaited within the try, so that a rejection here reaches the same catch as one from
      // submit.
      await handleDecision({
        applicationStatus: decided.status,
        decisionedApplication: decided.application,
      });
    } catch (error) {
      dispatch(showErrorModal());
      // Until the terms are accepted nothing is submitted, and the applicant can try again here.
      if (!(error instanceof AcceptTermsAndConditionsFailedError)) exitOnboarding();
    }
  };
}
