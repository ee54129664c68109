import { baseLogger } from '@/core/logger/baseLogger';
import { config } from '@/core/settings/config';
import { canBeHandledByApp } from './canBeHandledByApp';
import { isUrlWithin, LINK_HOSTS, parseLinkOnHosts } from './linkHosts';

/** Pages that show inside the app; each entry admits what lies below it. */
export const WEBVIEW_LINKS = [`${config.VANTU_WEB_URL}/disputes`];

const logger = baseLogger.extend('LINK OPENING UTILITY');

type OpeningStrategies = {
  openInApp: (path: string) => void;
  openExternally: (link: string) => void;
  openInWebView: (link: string) => void;
};

/** An opener that decides for each link where it belongs. */
export const makeOpenDeepLink =
  ({ openInApp, openExternally, openInWebView }: OpeningStrategies) =>
  (link: string) => {
    const path = pathOnLinkHost(link);
    if (path && canBeHandledByApp(path)) {
      logger.debug('In-app url is a deep link', { path });
      openInApp(path);
    } else if (WEBVIEW_LINKS.some((page) => isUrlWithin(link, page))) {
      logger.debug('In-app url redirects to web view screen', { link });
      openInWebView(link);
    } else {
      logger.debug('In-app url redirects to external app', { link });
      openExternally(link);
    }
  };

function pathOnLinkHost(link: string) {
  const url = parseLinkOnHosts(link, LINK_HOSTS);
  return url && url.pathname + url.search + url.hash;
}
