import { baseLogger } from '@/core/logger/baseLogger';
import { delay } from './delay';
import { HALF_SEC_IN_MS } from './timeConstants';

const logger = baseLogger.extend('Retry');

type Options<T> = {
  fn: () => Promise<T>;
  /** Further runs after the first, so that 0 means a single one. */
  maxRetryCount: number;
  delayInMs?: number;
  /** Logged before each further run. */
  customErrorMessage?: string;
  /** Whether another run can't change the failure. */
  isFinal?: (error: unknown) => boolean;
};

/** Runs again after a failure; what fails in the end is the last run's failure. */
export async function retryAsync<T>(options: Options<T>): Promise<T> {
  const { fn, maxRetryCount, delayInMs, customErrorMessage, isFinal } = options;
  try {
    return await fn();
  } catch (error) {
    if (maxRetryCount <= 0 || isFinal?.(error)) throw error;
    if (customErrorMessage) logger.info(customErrorMessage, { error });
    if (delayInMs !== undefined) await delay(delayInMs);
    return retryAsync({ ...options, maxRetryCount: maxRetryCount - 1 });
  }
}

/** Waits for the back end to catch up: runs again while the predicate rejects the result. */
export async function retryAsyncWithPredicate<T>(
  fn: () => Promise<T>,
  predicate: (result: T) => boolean,
  maxRetryCount: number,
): Promise<T> {
  const result = await fn();
  if (predicate(result)) return result;
  if (maxRetryCount <= 0) throw new Error('No result was accepted');
  await delay(HALF_SEC_IN_MS);
  return retryAsyncWithPredicate(fn, predicate, maxRetryCount - 1);
}
