import { useSyncExternalStore } from 'react';
import { isStartedByLink } from '@/platform/links/systemLinks';

let isUnderWay = isStartedByLink();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the link that opened the page has yet to lead to its screen. */
export const isLaunchLinkUnderWay = () => isUnderWay;
export const useIsLaunchLinkUnderWay = () => useSyncExternalStore(subscribe, isLaunchLinkUnderWay);

/** Called once it has, or leads nowhere. */
export function endLaunchLink() {
  isUnderWay = false;
  for (const listener of listeners) listener();
}
