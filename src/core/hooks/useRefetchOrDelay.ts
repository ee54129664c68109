/*
 * Wraps a refetch so that pulls too close together are skipped. The time of the last one is in the
 * store, so screens that use this share one limit.
 */
import { useNumericFlag } from '@/core/flags/numericFlags';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectPullToRefreshTimestamp } from '@/core/store/slices/appSelectors';
import { setPullToRefreshTimestamp } from '@/core/store/slices/appSlice';

const logger = baseLogger.extend('Pull-to-refresh');

/** The refetch for pull-to-refresh, which the whole app runs at most once in a while. */
export function useRefetchOrDelay<Result>(refetch?: () => Result): () => Result | undefined {
  const delayMs = useNumericFlag('pull-to-refresh-delay-ms');
  const getLastRefresh = useLazySelector(selectPullToRefreshTimestamp);
  const dispatch = useAppDispatch();

  return () => {
    // Checked first, since a delay of zero would otherwise let nearly every pull through.
    if (delayMs === 0) {
      logger.info('Pull-to-refresh disabled. Skipping pull-to-refresh.');
      return undefined;
    }
    const now = Date.now();
    const lastRefresh = getLastRefresh();
    if (lastRefresh !== undefined && now - lastRefresh <= delayMs) {
      logger.info('Skipping pull-to-refresh.');
      return undefined;
    }
    logger.info('Triggering pull-to-refresh.');
    // Noted before the refetch starts, so a pull while it runs is measured against it too.
    dispatch(setPullToRefreshTimestamp(now));
    return refetch?.();
  };
}
