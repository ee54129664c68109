import { baseLogger } from '@/core/logger/baseLogger';
import { delay } from '@/core/time/delay';

const logger = baseLogger.extend('Retry');

type Options<T> = {
  fn: () => Promise<T>;
  /** Further runs after the first, so that 0 means a single one. */
  maxRetryCount: number;
  delayInMs?: number;
  /** Logged before each further run. */
  customErrorMessage?: string;
};

/** Runs again after a failure; what fails in the end is the last run's failure. */
export async function retryAsync<T>(options: Options<T>): Promise<T> {
  const { fn, maxRetryCount, delayInMs, customErrorMessage } = options;
  try {
    return await fn();
  } catch (error) {
    if (maxRetryCount <= 0) throw error;
    if (customErrorMessage) logger.info(customErrorMessage, { error });
    if (delayInMs !== undefined) await delay(delayInMs);
    return retryAsync({ ...options, maxRetryCount: maxRetryCount - 1 });
  }
}
