/*
 * Gives components one function for opening links. `makeOpenDeepLink` picks one of three ways for
 * a link, and the callbacks here carry it out: they run the caller's handler first and then open
 * the link.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Linking } from 'react-native';
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { followLink } from './linkRouter';
import { makeOpenDeepLink } from './makeOpenDeepLink';

const logger = baseLogger.extend('Linking');

type OpenerOptions = {
  /** Begins the analytics name of the web-view screen, which doesn't open without it. */
  webviewTrackNamePrefix?: string;
  handleBeforeOpenExternally?: () => void;
  handleBeforeOpenInApp?: () => void;
  handleBeforeOpenInWebView?: () => void;
};

/** The one way in which links of contents open: in the app, in its web view or outside. */
export function useOpenLink(options: OpenerOptions = {}): (link: string) => void {
  const { navigate } = useNavigation();
  const latestOptions = useLatestRef(options);

  return useCallback(
    (link) => {
      // Options are read when a link is opened, so new ones take effect without giving the
      // returned function a new identity.
      const { webviewTrackNamePrefix: trackNamePrefix, ...handlers } = latestOptions.current;

      makeOpenDeepLink({
        openExternally(url) {
          if (!isWebAddress(url)) return;
          handlers.handleBeforeOpenExternally?.();
          // Without the `catch`, an address that the device can't open would end as an unhandled
          // rejection.
          Linking.openURL(url).catch(() => {});
        },

        openInApp(path) {
          handlers.handleBeforeOpenInApp?.();
          followLink(path);
        },

        openInWebView(url) {
          // The link isn't opened outside instead: neither the handler nor the navigation runs.
          if (!trackNamePrefix) {
            logger.error(
              'webviewTrackNamePrefix must be defined in order to open a link in the WebView screen',
              { link: url },
            );
            return;
          }
          handlers.handleBeforeOpenInWebView?.();
          navigate('WebView', { screen: 'WebViewScreen', params: { url, trackNamePrefix } });
        },
      })(link);
    },
    [navigate, latestOptions],
  );
}
