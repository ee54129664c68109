import { useCallback, useState } from 'react';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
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
import type { CreditCardApplication } from './endpoints';

/** The application that waits for an identity check is the one to go on with. */
const canContinueApplicationId = (applications?: CreditCardApplication[]) =>
  applications?.find(({ state }) => state === 'IDV_STEP_UP_REQUIRED')?.application_id;

/** Gives a function that goes on with the application that may be, or makes one, and rejects when neither worked. */
export function useCreateApplicationIfNeeded() {
  const dispatch = useAppDispatch();
  const [getApplications] = useLazyGetApplicationsQuery();
  const [getApplication] = useLazyGetApplicationQuery();
  const [create] = useCreateCreditCardOnboardingApplicationMutation();
  const getFlow = useLazySelector(selectChosenApplicationFlow);
  const getUtms = useLazySelector(selectAllUtmsWithValue);

  return useCallback(
    async (application_lead_id?: string) => {
      // Without the list, nobody knows whether a second application would be made.
      const { applications } = await getApplications().unwrap();
      const application_id = canContinueApplicationId(applications);
      if (application_id) {
        dispatch(updateActiveApplicationId(application_id));
        return getApplication({ application_id }).unwrap();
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
    [dispatch, getApplications, getApplication, create, getFlow, getUtms],
  );
}

const MAX_READS = 50;

/** Gives a function that waits until an application is decided; it rejects with a `PollingError` when that takes too long. */
export function usePollPendingApplication() {
  const [poll] = usePromisifiedPolling({
    query: useGetApplicationQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_READS,
    continuePollingIfError: true,
  });

  return useCallback(
    async (application: CreditCardApplication) => {
      if (application.state !== 'DECISION_PENDED') return application;
      const { application_id } = application;
      const reply = await poll(
        { application_id },
        ({ application: { state } }) => state !== 'DECISION_PENDED',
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
      return await awaitDecision(reply.application);
    } finally {
      setIsLoading(false);
    }
  }, [getFlow, getApplication, submit, awaitDecision]);

  return [submitIfPreQual, { isLoading }] as const;
}
