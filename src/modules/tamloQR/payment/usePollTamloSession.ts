import { useEffect, useEffectEvent } from 'react';
import { usePolling } from '@/core/polling/usePolling';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetPaymentSessionQuery } from '@/domain/wallet/haldenPaymentsApi';
import { selectTamloSessionId, updateTamloStatus } from '@/domain/wallet/tamloSlice';
import { getSessionEnd } from './paymentSession';
import { showPaid, useAwaitRegister } from './useAwaitRegister';

/** Five minutes: there may be a lot left to scan, or a car to fill. */
const MOST_READS = 300;

/** Asks how the payment at the register goes until it has ended, or has been silent for too long. */
export function usePollTamloSession() {
  const store = useAppStore();
  const session_id = useAppSelector(selectTamloSessionId) ?? '';
  const { currentData, hasReachedPollingMax } = usePolling({
    poll: session_id !== '',
    query: useGetPaymentSessionQuery,
    args: { session_id },
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MOST_READS,
    // A bad connection says nothing of the payment.
    continuePollingIfError: true,
  });
  const end = getSessionEnd(currentData) ?? (hasReachedPollingMax ? 'TIMED_OUT' : undefined);
  useEffect(() => {
    if (!end) return;
    if (end === 'SUCCESS') showPaid(store);
    store.dispatch(updateTamloStatus(end));
  }, [end, store]);

  const awaitRegister = useAwaitRegister();
  const leave = useEffectEvent(() => {
    const isOpen = !end || end === 'TIMED_OUT';
    if (isOpen && session_id) void awaitRegister(session_id);
  });
  useEffect(() => () => leave(), []);
}
