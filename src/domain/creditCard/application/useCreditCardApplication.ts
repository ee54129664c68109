import { useCallback, useState } from 'react';
import { useLazyGetUserEnrollmentsV2Query } from '@/core/enrollments/enrollmentQueries';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { clearUTMS, selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getBlackbox } from '@/platform/getBlackbox';
import {
  selectChosenApplicationFlow,
  selectCreditCardApplication,
  selectCreditCardApplicationFlow,
} from './applicationSelectors';
import {
  useCreateCreditCardOnboardingApplicationMutation,
  useGetApplicationQuery,
  useLazyGetApplicationQuery,
  useLazyGetApplicationsQuery,
  useSubmitCreditCardOnboardingApplicationMutation,
} from './creditCardOnboardingApi';
import { updateActiveApplicationId } from './creditCardOnboardingSlice';
import type { CreditCardApplication, CreditCardApplicationState } from './endpoints';

/** Gives a function that finds the application to go on with, where a new one would be one too many. */
function useFindOpenApplication() {
  const [getApplications] = useLazyGetApplicationsQuery();
  const [getEnrollments] = useLazyGetUserEnrollmentsV2Query();
  const getUserId = useLazySelector(selectUserId);

  return useCallback(async () => {
    // Without the list, nobody knows whether a second application would be made.
    const { applications } = await getApplications().unwrap();
    const find = (state: CreditCardApplicationState) =>
      applications?.find((application) => application.state === state);
    const waiting = find('IDV_STEP_UP_REQUIRED') ?? find('DECISION_PENDED');
    const granted = find('ACCEPTED');
    if (waiting || !granted) return waiting;
    // Its card may still be on the way. Whoever has had it, and gave it up, may apply again.
    const past = { userId: getUserId(), includeUnenrollments: true };
    const { enrollments } = await getEnrollments(past).unwrap();
    return enrollments.vantu_credit_card ? undefined : granted;
  }, [getApplications, getEnrollments, getUserId]);
}

/** Gives a function that goes on with the application that may be, or makes one, and rejects when neither worked. */
export function useCreateApplicationIfNeeded() {
  const dispatch = useAppDispatch();
  const findOpenApplication = useFindOpenApplication();
  const awaitDecision = usePollPendingApplication();
  const [getApplication] = useLazyGetApplicationQuery();
  const [create] = useCreateCreditCardOnboardingApplicationMutation();
  const getFlow = useLazySelector(selectChosenApplicationFlow);
  const getUtms = useLazySelector(selectAllUtmsWithValue);

  return useCallback(
    async (application_lead_id?: string) => {
      const open = await findOpenApplication();
      if (open) {
        const { application_id } = open;
        dispatch(updateActiveApplicationId(application_id));
        const { application } = await getApplication({ application_id }).unwrap();
        // One that takes too long is still with the card's bank.
        return { application: await awaitDecision(application).catch(() => application) };
      }
      const reply = await create({
        application_flow: getFlow(),
        application_lead_id,
        attribution: getUtms(),
      }).unwrap();
      dispatch(updateActiveApplicationId(reply.application.application_id));
      dispatch(clearUTMS());
      return reply;
    },
    [dispatch, findOpenApplication, awaitDecision, getApplication, create, getFlow, getUtms],
  );
}

const MAX_READS = 50;

/**
 * Gives a function that waits until an application is decided; it rejects with a `PollingError` when that takes too
 * long. `before` is its state before it was sent, which a read that was under way by then still tells.
 */
export function usePollPendingApplication() {
  const [poll] = usePromisifiedPolling({
    query: useGetApplicationQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_READS,
    continuePollingIfError: true,
  });

  return useCallback(
    async (application: CreditCardApplication, before?: CreditCardApplicationState) => {
      if (application.state !== 'DECISION_PENDED') return application;
      const { application_id } = application;
      const reply = await poll(
        { application_id },
        ({ application: { state } }) => state !== 'DECISION_PENDED' && state !== before,
      );
      return reply.application;
    },
    [poll],
  );
}

export const NO_APPLICATION =
  'Credit card application empty, should not reach here without creating application';

/** Ends the questions: whoever hasn't an offer yet is judged now. Elsewhere the offer's page submits. */
export function useSubmitIfPreQual() {
  const [submit] = useSubmitCreditCardOnboardingApplicationMutation();
  const awaitDecision = usePollPendingApplication();
  const getFlow = useLazySelector(selectCreditCardApplicationFlow);
  const getApplication = useLazySelector(selectCreditCardApplication);
  const [isLoading, setIsLoading] = useState(false);

  const submitIfPreQual = useCallback(async () => {
    if (getFlow() !== 'PRE_QUALIFICATION') return undefined;
    const application = getApplication();
    const device_fingerprint = await getBlackbox();
    if (!application) throw new Error(NO_APPLICATION);
    const { application_id } = application;
    setIsLoading(true);
    try {
      const reply = await submit({ application_id, device_fingerprint }).unwrap();
      return await awaitDecision(reply.application, application.state);
    } finally {
      setIsLoading(false);
    }
  }, [getFlow, getApplication, submit, awaitDecision]);

  return [submitIfPreQual, { isLoading }] as const;
}
