import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import type {
  OnboardingApplication,
  TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationPersonId,
  selectPartnerAppVersion,
} from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { usePollForApplicationDecisioningWithLoaderUX } from '../decisions';
import { useSubmitApplicationMutation } from '../onboardingCommandsApi';
import { useAcceptTCs } from './useAcceptTCs';
import { useStopForExistingAccount } from './useStopForExistingAccount';

const logger = baseLogger.extend('Onboarding');

type Submission<Result> = {
  application?: OnboardingApplication;
  onApplicationDecisioned: (decided: { decisionedApplication: OnboardingApplication }) => Result;
  termsAndConditionDocs: TermsReference[];
};

/** For the reviews of partners: submits an application, and hands it over once it is decided. */
export function useSubmitPartnerApplication() {
  const { startTimeTracking } = useTimeTracker();
  const getPersonId = useLazySelector(selectApplicationPersonId);
  const getPartnerAppVersion = useLazySelector(selectPartnerAppVersion);
  const stopForExistingAccount = useStopForExistingAccount();
  const acceptTerms = useAcceptTCs();
  const [submitApplication] = useSubmitApplicationMutation();
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX();

  return async <Result>(submission: Submission<Result>): Promise<Awaited<Result> | undefined> => {
    const { application, onApplicationDecisioned, termsAndConditionDocs } = submission;
    const person_id = getPersonId();
    try {
      if (!application || !person_id) {
        throw new Error("Couldn't submit application, there's no application object or personId");
      }
      startTimeTracking('Submit', { eventContext: 'Onboarding' });
      if (await stopForExistingAccount(application)) return undefined;
      const tcs = await acceptTerms(termsAndConditionDocs);
      const { application_id } = application;
      const partner_app_version = getPartnerAppVersion();
      await submitApplication({ application_id, person_id, tcs, partner_app_version }).unwrap();
      const { application: decisionedApplication } = await awaitDecision(application_id);
      return await onApplicationDecisioned({ decisionedApplication });
    } catch (error) {
      logger.error('Failed to submit partner application request.', { error });
      throw error;
    }
  };
}
