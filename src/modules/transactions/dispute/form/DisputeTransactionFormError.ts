import { logger } from './logger';

/** The form itself isn't fit to be sent. */
export class DisputeTransactionFormError extends Error {
  override readonly name = 'DisputeTransactionFormError';

  constructor(
    message: string,
    readonly type: 'FORM_NOT_SET' | 'ANSWERS_NOT_MAPPED',
    cause?: unknown,
  ) {
    super(message, cause instanceof Error ? { cause } : undefined);
    logger.error(message, { type, cause });
  }
}
