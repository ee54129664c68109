import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import type { Logger } from '@/core/logger/baseLogger';
import { handlePromisifiedPollingErrors } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { PocketType } from '@/domain/banking/endpoints';

type WithLogger = { logger: Pick<Logger, 'error'> };

/** Gives a function that waits, for two minutes at most, until a customer has a pocket of a kind. */
export function usePollForBankingPocketType({
  pocketType,
  logger,
}: WithLogger & { pocketType: PocketType }) {
  const [poll] = usePromisifiedPolling({
    query: useGetBankingPocketsQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 120,
  });
  return async (userId: string): Promise<void> => {
    try {
      await poll({ userId }, (pockets) => pockets.some(({ type }) => type === pocketType));
    } catch (error) {
      handlePromisifiedPollingErrors({ error, context: `Pocket Type: ${pocketType}`, logger });
      throw error;
    }
  };
}

/** Gives a function that waits until a new checking account can be used: its parts open one by one. */
export function useBankingUserCreated(logger: WithLogger['logger']) {
  const awaitEnrollment = usePollForEnrollment({
    enrollment: 'vantu_banking',
    logger,
  });
  const awaitPocket = usePollForBankingPocketType({ pocketType: PocketType.Spending, logger });
  return async (userId: string): Promise<void> => {
    try {
      await awaitEnrollment();
      await awaitPocket(userId);
    } catch (error) {
      logger.error('Failed while polling to ensure the banking user was successfully created', {
        error,
      });
      throw error;
    }
  };
}
