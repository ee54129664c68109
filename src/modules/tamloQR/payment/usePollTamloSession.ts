import { useEffect } from 'react';
import { usePolling } from '@/core/polling/usePolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetPaymentSessionQuery } from '@/domain/wallet/haldenPaymentsApi';
import { selectTamloSessionId, updateTamloStatus } from '@/domain/wallet/tamloSlice';
import { getSessionEnd } from './paymentSession';

/** Five minutes: there may be a lot left to scan, or a car to fill. */
const MOST_READS = 300;

/** Asks how the payment at the register goes until it has ended, or has been silent for too long. */
export function usePollTamloSession() {
  const dispatch = useAppDispatch();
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
    if (end) dispatch(updateTamloStatus(end));
  }, [end, dispatch]);
}
