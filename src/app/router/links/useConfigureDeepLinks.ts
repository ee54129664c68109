import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLazyIsBiometricsExpired } from '@/core/keychain/keychainExpiry';
import { removeLeadingSlash } from '@/core/links/linkPaths';
import { setLinkRouter } from '@/core/links/linkRouter';
import { useLoader } from '@/core/loader/useLoader';
import { getLaunchArgument } from '@/core/settings/environment';
import { useAppDispatch } from '@/core/store/hooks';
import { targetOfCustomerLink } from '@/domain/links/customerLinks';
import { storeDeferredLink } from '@/domain/links/deferredLink';
import type { LinkContext } from '@/domain/links/LinkContext';
import { audienceOf } from '@/domain/links/routeLink';
import { attributionLinks } from '@/platform/links/attributionLinks';
import { followPath } from './followPath';
import { getInitialURL, subscribeToBranch, toPath } from './linkSources';
import { hasPlaceFor } from './openLinkState';
import { findRootStack, useRootStackName } from './rootStack';
import {
  useDeferredLink,
  useGiveUpDeferredLink,
  useHandleDeferredDeepLink,
} from './useHandleDeferredDeepLink';
import { useDeepLinkFlags, useLinkData } from './useLinkData';

/** Follows links from everywhere: what started the app, what comes in later, and what waited. */
export function useConfigureDeepLinks() {
  const dispatch = useAppDispatch();
  const rootStack = useRootStackName();
  const flags = useDeepLinkFlags();
  const deferred = useDeferredLink();
  const isWanted = deferred !== undefined && rootStack === 'App';
  // The welcome screen lies below what a partner's link opens, and isn't for whom it brings.
  const isOpening = rootStack === 'Auth' && deferred && audienceOf(deferred.path, false);
  useLoader({ isLoading: isOpening === 'signedOut', variant: 'opaque', skipDelay: true });
  const data = useLinkData({ isWanted });
  const [getIsBiometricsExpired] = useLazyIsBiometricsExpired();
  const latest = useLatestRef<LinkContext>({
    ...data,
    flags,
    dispatch,
    deferLink: storeDeferredLink,
    launchUtms: readLaunchUtms(),
  });

  const openLink = (path: string) =>
    followPath(path, {
      getContext: () => latest.current,
      // A link can bring the app back before it has locked itself.
      isBiometricsRequired: () =>
        AppState.currentState === 'background' && getIsBiometricsExpired().isBiometricsExpired,
    });
  useHandleDeferredDeepLink(openLink, [rootStack, flags.isLDFlagsInitialized, data.dependencies]);
  useGiveUpDeferredLink(data.hasFailed);
  useLinkSources(openLink);
}

function useLinkSources(openLink: (path: string) => void) {
  const dispatch = useAppDispatch();
  const follow = useEffectEvent((link: string) => {
    const path = toPath(link);
    if (path === undefined) return;
    try {
      openLink(path);
    } catch {
      // It waits, or leads nowhere; the log says which.
    }
  });
  useEffect(() => {
    attributionLinks.init();
    const stopListening = subscribeToBranch(dispatch, (path) => follow(path));
    setLinkRouter({
      canHandle,
      follow: (link) => follow(link),
    });
    return () => {
      setLinkRouter(undefined);
      stopListening();
    };
  }, [dispatch]);

  useEffect(() => {
    getInitialURL().then(
      (link) => link && follow(link),
      () => {},
    );
  }, []);
}

/** A customer who taps a link in the app gets its screen, or what its host's website shows instead. */
function canHandle(link: string): boolean {
  const path = removeLeadingSlash(link);
  const stack = findRootStack('App');
  if (audienceOf(path, true) !== 'customer' || !stack) return audienceOf(path, true) !== undefined;
  const target = targetOfCustomerLink(path);
  return !target || hasPlaceFor(target, stack);
}

const readLaunchUtms = () => ({
  utm_source: getLaunchArgument('utm_source'),
  utm_medium: getLaunchArgument('utm_medium'),
  utm_campaign: getLaunchArgument('utm_campaign'),
  utm_content: getLaunchArgument('utm_content'),
  utm_term: getLaunchArgument('utm_term'),
});
