import { INAPP_BROWSER_STYLE, type InAppBrowserStyle } from './inAppBrowserStyle';
import { isWebAddress } from './isWebAddress';
import { openInAppBrowser } from './openInAppBrowser';

/** Opens a page over the current screen. An empty address opens nothing. */
export const openUrlInBrowser = (url?: string | null, style?: InAppBrowserStyle): void =>
  openUrlWithTarget(url, undefined, style);

/** Opens a page over the current screen; in a browser, in the window of the name given. */
export function openUrlWithTarget(
  url: string | null | undefined,
  target: string | undefined,
  style: InAppBrowserStyle = INAPP_BROWSER_STYLE,
): void {
  if (isWebAddress(url)) openInAppBrowser(url, style, target);
}
