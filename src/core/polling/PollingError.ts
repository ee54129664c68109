import type { Logger } from '@/core/logger/baseLogger';

/** The error record of a failed request, or that of a reached limit. */
export type PollingQueryError = { status?: number | string; data?: unknown; message?: string };

/** "UNINITIALIZED" ends a wait that was started anew or whose screen has gone; nothing went wrong. */
export type PollingErrorType = 'UNINITIALIZED' | 'REACHED_MAX_ITERATION' | 'API_ERROR';

/** Why a wait for the back end ended without what it waited for. */
export class PollingError extends Error {
  readonly type: PollingErrorType;
  readonly queryError?: PollingQueryError;

  constructor(type: PollingErrorType, queryError?: PollingQueryError) {
    super();
    this.name = 'PollingError';
    this.type = type;
    this.queryError = queryError;
  }
}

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
