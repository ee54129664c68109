import { useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { type PayLaterAccount, useLazyGetLoansOverviewQuery } from '@/domain/payLater/payLaterApi';
import { usePayLaterSamples } from '@/domain/payLater/samples';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';

/** Reads all loans of an account anew, to where every list of them looks. It never fails its caller. */
export function useGetLoansOverview({ accountId }: PayLaterAccount) {
  const loadSamples = usePayLaterSamples();
  const dispatch = useAppDispatch();
  const [load] = useLazyGetLoansOverviewQuery();
  const [status, setStatus] = useState<'idle' | 'loading' | 'loaded' | 'failed'>('idle');

  async function getLoansOverview() {
    setStatus('loading');
    try {
      if (loadSamples) await (await loadSamples()).fakeGetLoansOverview(dispatch, { accountId });
      else await load({ accountId }).unwrap();
      payLaterLogger.info('Pay Later Core - Success - Get Loans Overview');
      setStatus('loaded');
    } catch (error) {
      payLaterLogger.error('Pay Later Core - Failure - Get Loans Overview', { accountId, error });
      setStatus('failed');
    }
  }
  return { getLoansOverview, status };
}
