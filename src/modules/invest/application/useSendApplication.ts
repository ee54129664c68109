import { useState } from 'react';
import { useWaveLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  selectInvestApplicationData,
  useGetApplicationSubmitStatusQuery,
  useSubmitInvestApplicationDataMutation,
} from '@/domain/invest/investApplicationApi';
import { pageAfterSubmission } from './nextPage';
import './strings';

const logger = new EnhancedLogger({ namespace: 'InvestApplication', teamTag: 'INVST' });

/** Gives a function that sends the application with the agreements, and opens what became of it. */
export function useSendApplication() {
  const { application_id: applicationId, tcs = [] } = useAppSelector(selectInvestApplicationData);
  const [isSending, setIsSending] = useState(false);
  const [submit] = useSubmitInvestApplicationDataMutation();
  const [pollDecision] = usePromisifiedPolling({
    query: useGetApplicationSubmitStatusQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 10,
  });
  const resetNavigation = useResetNavigation();
  const { showWaveLoader, hideWaveLoader } = useWaveLoader();

  /** Most are decided at once. Nobody waits here for the others. */
  async function awaitDecision() {
    try {
      const { application } = await pollDecision(
        { applicationId },
        (reply) => reply.application?.state !== 'PENDING',
      );
      return application && pageAfterSubmission(application);
    } catch (error) {
      logger.info('No decision on an application yet', { error });
    }
  }

  const send = async () => {
    setIsSending(true);
    showWaveLoader({
      loadingText: templateTs1('investApplicationSending'),
      finishedText: '',
      color: 'productInvestPrimary',
    });
    const accepted_at = new Date().toISOString();
    const accepted_tcs = tcs.map((terms) => ({ ...terms, accepted_at }));
    const { error } = await submit({ applicationId, accepted_tcs });
    const page = error ? undefined : ((await awaitDecision()) ?? 'ApplicationPending');
    hideWaveLoader(() => {
      setIsSending(false);
      // Nobody goes back into an application that is sent.
      if (page) {
        resetNavigation({
          keepHistoryBefore: 'CrossSellInterstitial',
          newRoutes: [{ name: page }],
        });
      }
    });
  };
  return { send, isSending };
}
