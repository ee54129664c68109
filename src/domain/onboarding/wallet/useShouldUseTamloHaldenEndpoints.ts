import { useCallback, useEffect, useRef } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useGetAnonymousFeatureFlagsQuery } from './anonymousFlagsApi';

/** Of the device, as it's asked for before anybody is signed in. */
const SHOULD_USE_HALDEN = 'SHOULD_USE_HALDEN';

const logger = baseLogger.extend('useShouldUseHalden');

/**
 * Which back end takes in those whom a partner sends. A device asks once and keeps to the answer; with
 * `startWithNewestValue` it asks anew each time.
 */
export function useShouldUseTamloHaldenEndpoints({ startWithNewestValue = false } = {}) {
  const stored = useGetAndParseFromAsyncStorage<boolean>(SHOULD_USE_HALDEN);
  const { isLoading: isAsking, refetch } = useGetAnonymousFeatureFlagsQuery();
  const shouldUseHalden = stored.data;
  const isUnknown = shouldUseHalden === undefined;

  const refreshFlag = useCallback(async () => {
    try {
      const { data } = await refetch();
      const isHalden = data?.['tamlo-partner-onboarding-api'] === 'halden';
      await setItemInAsyncStorage(SHOULD_USE_HALDEN, `${isHalden}`, { throwError: true });
    } catch (error) {
      logger.error('Error when trying to refetch backend flag', { error });
    }
  }, [refetch]);

  // Where the answer can't be had or kept, asking on and on wouldn't help.
  const hasRefreshed = useRef(false);
  const isDue = !isAsking && (startWithNewestValue || (isUnknown && !stored.isLoading));
  useEffect(() => {
    if (!isDue || hasRefreshed.current) return;
    hasRefreshed.current = true;
    void refreshFlag();
  }, [isDue, refreshFlag]);

  return { shouldUseHalden, isLoading: isUnknown || isAsking, refreshFlag };
}
