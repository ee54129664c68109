import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { explainUndecided } from '@/domain/onboarding/submission/applicationInDoubt';
import { isDecided } from './creditBuilderApplication';
import {
  useGetCreditBuilderApplicationQuery,
  useLazyGetCreditBuilderApplicationQuery,
} from './creditBuilderApplicationApi';
import type { CreditBuilderApplication } from './endpoints';

/**
 * Gives a function that waits for what becomes of an application that is in. It gives nothing where nobody
 * waits any longer, of which the customer is told.
 */
export function useCreditBuilderDecision({ maxSeconds = 60 } = {}) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [read] = useLazyGetCreditBuilderApplicationQuery();
  const [poll] = usePromisifiedPolling({
    query: useGetCreditBuilderApplicationQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: maxSeconds,
    continuePollingIfError: true,
  });
  return async (isOver: (application: CreditBuilderApplication) => boolean = isDecided) => {
    try {
      // What was read before tells of the time before, such as of an application that was declined then.
      const now = await read({ userId }).unwrap();
      return isOver(now) ? now : await poll({ userId }, isOver);
    } catch (error) {
      if (!(error instanceof PollingError)) dispatch(showErrorModal({ product: 'CreditBuilder' }));
      else if (error.type !== 'UNINITIALIZED') {
        dispatch(showErrorModal({ ...explainUndecided(), product: 'CreditBuilder' }));
      }
      return undefined;
    }
  };
}
