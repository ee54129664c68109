/*
 * Gathers the switcher task and the wallet task into one list, and reports to analytics whether
 * there is something to suggest. The second hook builds on the first and drops the empty places.
 */
import { useMemo } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import { ADD_TO_WALLET_ANALYTICS, useGetAddToWalletTask } from './useGetAddToWalletTask';
import { useGetCardSwitcherTask } from './useGetCardSwitcherTask';

/** What the card screen suggests, the first task first. */
export function useGetCardCarouselTask() {
  const switcher = useGetCardSwitcherTask();
  const wallet = useGetAddToWalletTask();
  // A task that isn't offered leaves undefined in its place, so the order holds.
  return {
    tasks: [switcher.task, wallet.task],
    isLoading: switcher.isLoading || wallet.isLoading,
  };
}

/** The same, reported with the screen. */
export function useCardCarouselTaskWithLoadEvent() {
  const { tasks, isLoading } = useGetCardCarouselTask();
  const filteredTasks = tasks.filter((task) => task !== undefined);
  const hasTasks = filteredTasks.length > 0;
  // Depends on two booleans because the arrays are new at each render. One task is enough for
  // 'loaded', even while the other still loads.
  const event = useMemo((): LoadEventState => {
    if (hasTasks) return { status: 'loaded', properties: { Screen: 'CardDetails' } };
    return { status: isLoading ? 'loading' : 'disabled' };
  }, [hasTasks, isLoading]);
  useLoadEvent(ADD_TO_WALLET_ANALYTICS, event);
  return { filteredTasks, isLoading };
}
