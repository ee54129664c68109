import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';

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
