import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import type { PayLaterAccount, PayLaterLoanKey } from './payLaterApi';
import { usePayLaterEnabled } from './payLaterStatus';

/** The condition is written out, because the bundler then leaves the samples out of what customers get. */
const loadSamples =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? () => import('./sampleAnswers')
    : undefined;

/** Loads answers for testers who have no loans to look at; absent where the back end is to be asked. */
export function usePayLaterSamples() {
  return usePayLaterEnabled() ? undefined : loadSamples;
}

/**
 * Whether loans can be read: at once, or for testers without loans as soon as the sample stands where
 * the back end's answer would.
 */
export function useSampleFirst(
  answer: 'fakeGetLoansOverview' | 'fakeGetLoanById' | 'fakeGetAutopayFundingSources',
  { accountId, loanId = '' }: PayLaterAccount & Partial<PayLaterLoanKey>,
): boolean {
  const load = usePayLaterSamples();
  const dispatch = useAppDispatch();
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    if (!load) return;
    let isWanted = true;
    const put = async () => {
      await (await load())[answer](dispatch, { accountId, loanId });
      if (isWanted) setIsThere(true);
    };
    void put();
    return () => {
      isWanted = false;
    };
  }, [load, answer, dispatch, accountId, loanId]);
  return load ? isThere : accountId !== '';
}
