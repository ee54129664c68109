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
