import { useEffect, useEffectEvent } from 'react';
import type { LogContext } from '@/core/logger/baseLogger';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';

export const payLaterLogger = new EnhancedLogger({ namespace: 'PayLater', teamTag: 'LOAN' });

type Outcome = { isSuccess: boolean; isError: boolean };

/** Logs how a query ended, each time it does, and of a failure what was asked for. */
export function useLogQueryOutcome(
  operation: string,
  { isSuccess, isError }: Outcome,
  asked: LogContext,
) {
  const noteFailure = useEffectEvent(() =>
    payLaterLogger.error(`Pay Later Core - Failure - ${operation}`, asked),
  );
  useEffect(() => {
    if (isSuccess) payLaterLogger.info(`Pay Later Core - Success - ${operation}`);
    else if (isError) noteFailure();
  }, [operation, isSuccess, isError]);
}
