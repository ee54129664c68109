import type { InAppBrowserStyle } from './inAppBrowserStyle';
import { openUrlWithTarget } from './openUrlWithTarget';

/** Opens a page over the current screen. An empty address opens nothing. */
export const openUrlInBrowser = (url?: string | null, style?: InAppBrowserStyle): void =>
  openUrlWithTarget(url, undefined, style);
