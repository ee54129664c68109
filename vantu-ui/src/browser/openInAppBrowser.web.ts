import type { InAppBrowserStyle } from './inAppBrowserStyle';

/** In a browser the page opens beside the app, or in its place when the target says so. */
export function openInAppBrowser(url: string, _style: InAppBrowserStyle, target = '_blank'): void {
  window.open(url, target, 'noopener');
}
