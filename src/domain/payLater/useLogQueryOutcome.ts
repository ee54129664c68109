import { useEffect } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';

export const payLaterLogger = new EnhancedLogger({ namespace: 'PayLater', teamTag: 'LOAN' });

type Outcome = { isSuccess: boolean; isError: boolean };

/** Logs how a query ended, each time it does. */
export function useLogQueryOutcome(operation: string, { isSuccess, isError }: Outcome) {
  useEffect(() => {
    if (isSuccess) payLaterLogger.info(`Pay Later Core - Success - ${operation}`);
    else if (isError) payLaterLogger.error(`Pay Later Core - Failure - ${operation}`);
  }, [operation, isSuccess, isError]);
}
