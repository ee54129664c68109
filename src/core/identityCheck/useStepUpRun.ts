import { useRef, useState } from 'react';
import { usePageSignal } from '@/core/hooks/usePageSignal';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { IDV_ERROR_MESSAGES, IDVFailedError, isIDVCancelledError } from './idvErrors';
import { useGetStepUpDecisionQuery } from './stepUpDecisions';

const MAX_POLLS = 120;
const PENDING = 'PENDING';
const COMPLETED = 'COMPLETED';

export interface StepUpRun {
  /** What the risk service decides once the customer's identity is verified. */
  decisionId: string;
  /** Resolves when the customer has taken the identity check, which ends with its screen. */
  startIDVFlow: (decisionId: string, signal?: AbortSignal) => Promise<unknown>;
  onSuccess: () => void;
  onError: (error: Error) => void;
}

/** One identity check and the wait for its decision at a time. It reports nothing once its screen has gone. */
export function useStepUpRun({ decisionId, startIDVFlow, onSuccess, onError }: StepUpRun) {
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false);
  const getPageSignal = usePageSignal();
  const [pollDecision] = usePromisifiedPolling({
    query: useGetStepUpDecisionQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_POLLS,
  });

  const verify = async (signal: AbortSignal) => {
    await startIDVFlow(decisionId, signal);
    if (signal.aborted) return;
    const { step_up_decision_state } = await pollDecision(
      { decision_id: decisionId },
      ({ step_up_decision_state: state }) => Boolean(state) && state !== PENDING,
    );
    if (step_up_decision_state === COMPLETED) return;
    return new IDVFailedError(IDV_ERROR_MESSAGES.NOT_FOUND);
  };

  const run = async () => {
    // Two presses may come before the button shows that it is busy.
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const signal = getPageSignal();
    const error = await verify(signal).catch(toIDVError);
    if (signal.aborted) return;
    isBusy.current = false;
    setIsRunning(false);
    if (error) onError(error);
    else onSuccess();
  };

  return { isRunning, run };
}

/** What a step-up tells its caller of whatever ended it. */
function toIDVError(error: unknown): Error {
  if (isIDVCancelledError(error)) return error;
  if (!(error instanceof PollingError)) return new IDVFailedError(IDV_ERROR_MESSAGES.GENERIC);
  return new IDVFailedError(
    error.type === 'REACHED_MAX_ITERATION'
      ? IDV_ERROR_MESSAGES.POLLING_MAX
      : IDV_ERROR_MESSAGES.POLLING_ERROR,
  );
}
