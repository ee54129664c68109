import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  RetrievePOSLoanError,
  RetrievePOSLoanTimeoutError,
} from '@/domain/onboarding/onboardingErrors';
import type { PosLoan } from './endpoints';
import { useGetInAppLoanQuery } from './inAppLoanApi';

const logger = baseLogger.extend('Pos Loan Onboarding');

type Patience = { maxReads: number; interval?: number };

/**
 * Gives a function that reads a loan until it is as far as the caller waits for. A loan that isn't there yet is
 * waited for like any other. The wait ends with the page: nobody is led on from where they no longer are.
 */
export function useAwaitLoan({ maxReads, interval = HALF_SEC_IN_MS }: Patience) {
  const [poll] = usePromisifiedPolling({
    query: useGetInAppLoanQuery,
    pollingInterval: interval,
    pollingMaxIteration: maxReads,
    continuePollingIfError: true,
  });
  return (posLoanId: string, isOver?: (loan: PosLoan) => boolean): Promise<PosLoan> =>
    poll({ posLoanId }, isOver ?? (() => true)).catch(explain);
}

function explain(error: unknown): never {
  if (!(error instanceof PollingError) || error.type === 'UNINITIALIZED') throw error;
  if (error.queryError?.status === 404) {
    const message = 'reached max polls when trying to retrieve pos loan';
    logger.error(message);
    throw new RetrievePOSLoanTimeoutError(message);
  }
  const message = 'pos loan polling on the onboarding failed';
  logger.error(message, { error: error.queryError });
  throw new RetrievePOSLoanError(message);
}

/** The wait is over, and the lender isn't. */
export const isLate = (error: unknown) =>
  error instanceof RetrievePOSLoanError || error instanceof RetrievePOSLoanTimeoutError;

/** The page that waited is gone, so that there is nothing to tell. */
export const isLeft = (error: unknown) =>
  error instanceof PollingError && error.type === 'UNINITIALIZED';
