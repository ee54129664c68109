import { openBrowserAsync, type WebBrowserPresentationStyle } from 'expo-web-browser';
import { isIOS } from '../utils/platform';
import type { InAppBrowserStyle } from './inAppBrowserStyle';

/** Nobody waits for the page, nor learns that a device can't show it. */
export function openInAppBrowser(url: string, style: InAppBrowserStyle, _target?: string): void {
  openBrowserAsync(url, {
    controlsColor: style.preferredControlTintColor,
    dismissButtonStyle: style.dismissButtonStyle,
    enableBarCollapsing: isIOS ? style.enableBarCollapsing : style.enableUrlBarHiding,
    enableDefaultShareMenuItem: style.enableDefaultShare,
    presentationStyle: style.modalPresentationStyle as WebBrowserPresentationStyle | undefined,
    readerMode: style.readerMode,
    secondaryToolbarColor: style.secondaryToolbarColor,
    showTitle: style.showTitle,
    toolbarColor: isIOS ? style.preferredBarTintColor : style.toolbarColor,
  }).catch(() => {});
}
