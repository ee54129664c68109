import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { updateAcceptedTermsAndConditions } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { setShouldShowAttPrompt } from '@/core/store/slices/appSlice';
import { PATIENT, useAwaitApplication } from '../answers/useAwaitApplication';
import { isSubmitted } from '../arrivals';
import { isUndecided, makeLongPendingCheck } from '../decisions';
import { APIError } from '../onboardingErrors';
import { useSendApplication } from '../submission/useSendApplication';
import { useAcceptManyTermsAndConditionsMutation } from '../terms';
import { applicantOf } from './applicantOf';
import { logger } from './applicationRules';

type Submission = {
  application?: OnboardingApplication;
  /** The account is offered beside another product. */
  isCrossSell?: boolean;
};

/**
 * Gives a function that accepts the terms that an application requires, submits it, and ends with it
 * once the back end has taken it on, whatever became of it.
 */
export function useSubmitBankingApplication() {
  const dispatch = useAppDispatch();
  const [acceptTerms] = useAcceptManyTermsAndConditionsMutation();
  const send = useSendApplication();
  const awaitTaken = useAwaitTaken();
  const noteApproval = useNoteOrganicApproval();

  return async ({ application, isCrossSell = false }: Submission) => {
    const { ids, person } = applicantOf(application);
    // Whoever comes back after a wait that ran out is told what became of it.
    if (application && isSubmitted(application)) return awaitTaken(ids.application_id);
    const { data: acceptedTCs, error } = await acceptTerms(person.tcs_required ?? []);
    if (!acceptedTCs) throw new APIError({ message: error.error, status: error.status });
    dispatch(updateAcceptedTermsAndConditions(acceptedTCs));

    await send(application, acceptedTCs);
    const submitted = await awaitTaken(ids.application_id, application?.status);
    if (submitted.status === ApplicationStatus.Approved && !isCrossSell) await noteApproval();
    return submitted;
  };
}

/** Gives a function that waits until the back end has taken an application on, which shows late. */
function useAwaitTaken() {
  const awaitApplication = useAwaitApplication(PATIENT);
  return (applicationId: string, statusBefore?: ApplicationStatus) => {
    const isLongPending = makeLongPendingCheck();
    return awaitApplication(
      applicationId,
      (application) =>
        isLongPending(application) ||
        (!isUndecided(application.status) &&
          application.status !== ApplicationStatus.Started &&
          application.status !== statusBefore),
    );
  };
}

/** What follows from a new account must never stand in the way of it. */
function useNoteOrganicApproval() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const getPartner = useLazySelector(selectPartner);
  return async () => {
    try {
      await track('OnboardingOrganicApplicationApproved');
      if (!getPartner()) dispatch(setShouldShowAttPrompt(true));
    } catch (error) {
      logger.error('Analytics track call failed on organic onboarding approval', { error });
    }
  };
}
