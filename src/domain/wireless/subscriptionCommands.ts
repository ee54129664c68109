import { useCallback } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { Logger } from '@/core/logger/baseLogger';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { handlePromisifiedPollingErrors } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WirelessAccount, WirelessOrder, WirelessSubscription } from './endpoints';
import { isPlanBought, isPlanSetUp } from './planStage';
import {
  haldenWirelessApi,
  useCancelPortingMutation,
  useCancelSubscriptionMutation,
  useCreateSubscriptionMutation,
  useGetSubscriptionQuery,
  useResumeSubscriptionMutation,
} from './wirelessApi';

const loggerOf = (namespace: string) => new EnhancedLogger({ namespace, teamTag: 'WIRE' });

const createLogger = loggerOf('WirelessCreateSubscription');
const cancelLogger = loggerOf('WirelessCancelSubscription');
const resumeLogger = loggerOf('WirelessResumeSubscription');
const portingLogger = loggerOf('WirelessCancelPorting');

/** A command for nobody's plan must never be sent. */
function requireWirelessId(
  wirelessId: string | undefined,
  logger: Pick<Logger, 'error'>,
  doing: string,
): string {
  if (wirelessId) return wirelessId;
  logger.error(`No wireless ID available for ${doing}`);
  throw new Error('No wireless ID available');
}

type Wait = {
  logger: Pick<Logger, 'error'>;
  pollingMaxIteration?: number;
  pollingInterval?: number;
};

/** Gives a function that waits until the subscription has been set up, or changed to a new number. */
export function usePollForSubscriptionActiveStatus({
  pollingMaxIteration = 60,
  pollingInterval = ONE_SEC_IN_MS,
  logger,
}: Wait) {
  return useWaitForSubscription(isPlanSetUp, {
    pollingMaxIteration,
    pollingInterval,
    logger,
  });
}

/** Gives a function that waits for what it is told of the subscription to come true. */
export function useWaitForSubscription(
  isReached: (subscription: WirelessSubscription) => boolean,
  { logger, ...polling }: Wait,
) {
  const latest = useLatestRef({ isReached, logger });
  const [start] = usePromisifiedPolling({ query: useGetSubscriptionQuery, ...polling });
  return useCallback(
    async (wirelessId: string): Promise<WirelessSubscription> => {
      try {
        return await start({ wirelessId }, (subscription) =>
          latest.current.isReached(subscription),
        );
      } catch (error) {
        const { logger } = latest.current;
        handlePromisifiedPollingErrors({ error, context: `WirelessId: ${wirelessId}`, logger });
        throw error;
      }
    },
    [start, latest],
  );
}

/** What the customer has now; nothing before a plan was bought. */
export const readSubscription = (store: ApiStore, wirelessId: string) =>
  readNow(store, haldenWirelessApi.endpoints.getSubscription, { wirelessId }).catch((error) => {
    if (readMember(error, 'status') === 404) return undefined;
    throw error;
  });

/**
 * Buys the plan, unless it is bought already, and waits until the customer has it. What fails after the
 * purchase is a `PollingError`.
 */
export function useCreateSubscription() {
  const store = useAppStore();
  const [create] = useCreateSubscriptionMutation();
  const waitForSettled = usePollForSubscriptionActiveStatus({ logger: createLogger });
  const waitForEnrollment = usePollForEnrollment({
    enrollment: 'tamlo_wireless',
    logger: createLogger,
  });

  const createWirelessSubscription = useCallback(
    async ({ wirelessId, ...order }: WirelessAccount & WirelessOrder) => {
      const id = requireWirelessId(wirelessId, createLogger, 'creating subscription');
      // Where nobody can tell whether it is bought, this try buys nothing.
      const held = await readSubscription(store, id).catch((error) => {
        throw { ...error, isNotSent: true };
      });
      if (!isPlanBought(held)) await create({ wirelessId: id, ...order }).unwrap();
      const subscription = await waitForSettled(id);
      await waitForEnrollment();
      // The books may follow only now.
      const mark = () => void store.dispatch(forceUpdateOfAllTransactions());
      void readChanged(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG], { mark });
      return subscription;
    },
    [store, create, waitForSettled, waitForEnrollment],
  );
  return { createWirelessSubscription };
}

export function useCancelSubscription() {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const [cancel, { isLoading }] = useCancelSubscriptionMutation();
  const cancelWirelessSubscription = useCallback(async () => {
    const id = requireWirelessId(wirelessId, cancelLogger, 'canceling subscription');
    try {
      const reply = await cancel({ wirelessId: id }).unwrap();
      cancelLogger.info('Wireless subscription cancelled successfully', { wirelessId: id, reply });
      return reply;
    } catch (error) {
      cancelLogger.error('Failed to cancel wireless subscription', { error, wirelessId: id });
      throw error;
    }
  }, [wirelessId, cancel]);
  return { cancelWirelessSubscription, isLoading };
}

export function useResumeSubscription() {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const [resume, { isLoading }] = useResumeSubscriptionMutation();
  const resumeWirelessSubscription = useCallback(async () => {
    const id = requireWirelessId(wirelessId, resumeLogger, 'resuming subscription');
    try {
      const reply = await resume({ wirelessId: id }).unwrap();
      resumeLogger.info('Wireless subscription resumed successfully', { wirelessId: id, reply });
      return reply;
    } catch (error) {
      resumeLogger.error('Failed to resume wireless subscription', { error, wirelessId: id });
      throw error;
    }
  }, [wirelessId, resume]);
  return { resumeWirelessSubscription, isLoading };
}

/** Gives up bringing the old number along, also before there is a plan. */
export function useCancelPorting() {
  const [cancel] = useCancelPortingMutation();
  const cancelWirelessPorting = useCallback(
    async ({ wirelessId }: WirelessAccount) =>
      cancel({
        wirelessId: requireWirelessId(wirelessId, portingLogger, 'canceling porting'),
      }).unwrap(),
    [cancel],
  );
  return { cancelWirelessPorting };
}
