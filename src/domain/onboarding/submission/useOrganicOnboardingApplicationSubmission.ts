import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import type {
  OnboardingApplication,
  TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import { PollingError } from '@/core/polling/PollingError';
import { usePollForApplicationDecisioningWithLoaderUX } from '../decisions';
import { useSubmitApplicationMutation } from '../onboardingCommandsApi';
import { useAcceptTCs } from './useAcceptTCs';

const logger = baseLogger.extend('DDA Application Submission');

type Submission = {
  application: OnboardingApplication;
  personId: string;
  termsAndConditionDocs: TermsReference[];
};

/** Submits the application of someone who came on their own, and waits until it is decided. */
export function useOrganicOnboardingApplicationSubmission() {
  const acceptTerms = useAcceptTCs(logger);
  const [submitApplication] = useSubmitApplicationMutation();
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX();

  const submit = useAsyncLoader(
    async ({ application, personId, termsAndConditionDocs }: Submission) => {
      const tcs = await acceptTerms(termsAndConditionDocs);
      const { application_id } = application;
      await submitApplication({ application_id, person_id: personId, tcs })
        .unwrap()
        .catch((error: unknown) => {
          logger.error('Application submission failed', { error });
          throw error;
        });
    },
    { variant: 'translucent' },
  );

  return async (submission: Submission) => {
    await submit(submission);
    logger.info('Banking onboarding v1 application submitted', {
      meta: { banking_onboarding_version: '1', application_status: 'APPLICATION_SUBMITTED' },
    });
    return awaitDecision(submission.application.application_id).catch(logged);
  };
}

function logged(error: unknown): never {
  if (error instanceof PollingError && error.type === 'API_ERROR') {
    logger.error('application polling failed', { error });
  }
  if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') {
    logger.error('Application never transitioned to a decisioned status.');
  }
  throw error;
}
