import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import {
  cleanDeferredLink,
  getDeferredLink,
  onDeferredLinkChange,
  openDeferredLink,
} from '@/domain/links/deferredLink';
import { tell } from './followPath';

export const useDeferredLink = () => useSyncExternalStore(onDeferredLinkChange, getDeferredLink);

/** Tries the link that waits each time when something that it may wait for has changed. */
export function useHandleDeferredDeepLink(openLink: (path: string) => void, readiness: unknown[]) {
  const open = useEffectEvent(() => openDeferredLink(openLink));
  const key = JSON.stringify(readiness);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is the reason to try again
  useEffect(() => {
    // By then every screen and every holder has what this render brought.
    setTimeout(() => open());
  }, [key]);
  useForgetLinkOfCustomer();
}

/** Lets a link go whose data can't be read. Opened again, it has the data asked for anew. */
export function useGiveUpDeferredLink(hasFailed: boolean) {
  useEffect(() => {
    if (!hasFailed) return;
    // After one more try, as the link may need only what did come.
    const timer = setTimeout(() => {
      if (!getDeferredLink()) return;
      cleanDeferredLink();
      tell('unloadedPage');
    });
    return () => clearTimeout(timer);
  }, [hasFailed]);
}

/** What waited for one customer's data isn't opened for the next. */
function useForgetLinkOfCustomer() {
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  const getStatus = useLazySelector(selectSignInStatus);
  useEffect(() => {
    if (!isSignedIn) return;
    return () => {
      if (getStatus() === 'signedOut' && getDeferredLink()) cleanDeferredLink();
    };
  }, [isSignedIn, getStatus]);
}
