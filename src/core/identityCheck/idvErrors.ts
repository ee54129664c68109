export const IDV_ERROR_MESSAGES = {
  NOT_FOUND: 'IDV - Step Up - Decision not found',
  POLLING_MAX: 'IDV - Reached Polling Max',
  POLLING_ERROR: 'IDV - Polling Error',
  USER_CANCELED: 'IDV - User canceled',
  GENERIC: 'IDV - Identity verification failed',
} as const;

/** The customer closed the identity check, which counts as no failure. */
export class IDVCancelledError extends Error {
  override readonly name = 'IDVCancelledError';
  readonly inquiryId: string;
  /** It opens the check and errors are logged whole, so it isn't among what a log line shows. */
  readonly #localSessionToken?: string;

  constructor(message: string, inquiryId: string, localSessionToken?: string) {
    super(message);
    this.inquiryId = inquiryId;
    this.#localSessionToken = localSessionToken;
  }

  /** Set only when the check reported one. */
  get localSessionToken() {
    return this.#localSessionToken;
  }
}

/** The check failed, or nothing was decided after it. */
export class IDVFailedError extends Error {
  override readonly name = 'IDVFailedError';
}

/** A reply about the check can't be used. */
export class IDVInvalidResponseError extends Error {
  override readonly name = 'IDVInvalidResponseError';
}

export const isIDVCancelledError = (error: unknown): error is IDVCancelledError =>
  error instanceof IDVCancelledError;

export const isIDVFailedError = (error: unknown): error is IDVFailedError =>
  error instanceof IDVFailedError;

export const isIDVInvalidResponseError = (error: unknown): error is IDVInvalidResponseError =>
  error instanceof IDVInvalidResponseError;

/** The check was done, but its decision took too long. */
export const isIDVPollingMaxError = (error: unknown): boolean =>
  isIDVFailedError(error) && error.message === IDV_ERROR_MESSAGES.POLLING_MAX;
