import type { Logger } from './baseLogger';

/** For the failure of a step: it's logged in the words that operators look for, and goes on to the caller. */
export const logFailure =
  (logger: Pick<Logger, 'error'>, message: string) =>
  (error: unknown): never => {
    logger.error(message, { error });
    throw error;
  };
