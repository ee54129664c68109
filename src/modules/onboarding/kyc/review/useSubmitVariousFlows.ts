/*
 * Builds the submit handler for partner, cross-sell and retail applicants, with accepting the
 * terms and submitting as two separate calls. Checks for an existing account or an account merge
 * come first and can end the run. Then the terms are accepted, and what that returns goes into the
 * submission. The result is passed on through the callbacks in the options, as no decision is read
 * here.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplication,
  selectDDACrossSellEntryPoint,
  selectIsOnboardingRetail,
  selectPartnerAppVersion,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { useSubmitApplicationMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useAcceptTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useStopForAccountMerge } from '@/domain/onboarding/submission/useStopForAccountMerge';
import { useStopForExistingAccount } from '@/domain/onboarding/submission/useStopForExistingAccount';

const logger = baseLogger.extend('Onboarding');

interface Options {
  termsAndConditionDocs: TermsReference[];
  /**
   * Runs when accepting the terms rejects, after which the handler ends without submitting.
   */
  onTermsFailed: () => void;
  /** The decision is still to come. */
  onSubmitted: () => void;
}

/** Submits the application of someone whom a partner sent, or who holds another product. */
export function useSubmitVariousFlows(options: Options) {
  const { termsAndConditionDocs, onTermsFailed, onSubmitted } = options;
  const { startTimeTracking } = useTimeTracker();
  const getApplication = useLazySelector(selectApplication);
  const getPartnerAppVersion = useLazySelector(selectPartnerAppVersion);
  const { partner } = useGetPartner();
  const isRetail = useAppSelector(selectIsOnboardingRetail);
  // Whatever entry point is set makes this a cross-sell; only undefined means that there is none.
  const isCrossSell = useAppSelector(selectDDACrossSellEntryPoint) !== undefined;
  // Who they are is known already, or doesn't matter for a card from the store.
  const isKnown = isPosLoanFlow(partner) || isCrossSell || isRetail;
  const stopForExistingAccount = useStopForExistingAccount();
  const stopForAccountMerge = useStopForAccountMerge();
  const acceptTerms = useAcceptTCs(logger);
  const [submitApplication] = useSubmitApplicationMutation();

  return async function handleSubmitVariousFlows() {
    const application = getApplication();
    const person_id = application?.people[0]?.person_id;
    if (!application || !person_id) {
      logger.error("Couldn't submit application, there's no application object");
      return;
    }
    // Started after the guard, so a press that finds no application starts no timer.
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    // For a cross-sell isKnown is true, so this check is passed over and the merge check below
    // runs instead. A POS loan or retail applicant who is no cross-sell meets neither of the two.
    if (!isKnown && (await stopForExistingAccount(application))) return;
    if (isCrossSell && (await stopForAccountMerge())) return;

    // A rejection is turned into the result of onTermsFailed, which returns nothing. That leaves
    // tcs empty, and the next line keeps the application from being sent without accepted terms.
    const tcs = await acceptTerms(termsAndConditionDocs).catch(onTermsFailed);
    if (!tcs) return;
    const { application_id } = application;
    const partner_app_version = getPartnerAppVersion();
    // The mutation trigger resolves with an error field when the request fails, as long as unwrap
    // isn't called, so the result is looked at here and no catch is needed.
    const { error } = await submitApplication({
      application_id,
      person_id,
      tcs,
      partner_app_version,
    });
    // The customer has been told already.
    if (error) logger.error('Application submission failed', { error });
    else onSubmitted();
  };
}
