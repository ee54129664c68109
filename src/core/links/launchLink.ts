import { useSyncExternalStore } from 'react';
import { startAt } from 'vantu-ui/overlay/useBrowserSteps';
import { isStartedByLink } from '@/platform/links/systemLinks';
import { isIframe } from '@/platform/os';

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

/** A reload follows this link from then on. The one that opened the page has worked, and does so only once. */
export const replaceLaunchLink = (link: string) => startAt(link);

/**
 * Called once the visit that the link brought is over: a reload no longer follows it. A partner's frame always begins
 * with its link, as it shows nothing else of the app.
 */
export function forgetLaunchLink() {
  if (!isIframe()) startAt();
}
