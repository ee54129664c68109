import type { Logger } from '@/core/logger/baseLogger';
import { PollingError } from './PollingError';

/** Logs a wait for the back end that failed; other errors are their caller's to log. */
export function handlePromisifiedPollingErrors({
  error,
  context,
  logger,
}: {
  error: unknown;
  /** What was waited for. */
  context: string;
  logger: Pick<Logger, 'error'>;
}) {
  if (!(error instanceof PollingError) || error.type === 'UNINITIALIZED') return;
  const { queryError } = error;
  if (queryError?.status === 404) {
    logger.error(`Failed to poll for ${context} - reached max iteration`);
  } else {
    logger.error(`Failed to poll for ${context}`, { error: queryError });
  }
}
