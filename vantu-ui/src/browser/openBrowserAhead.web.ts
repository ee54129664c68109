import { isWebAddress } from './isWebAddress';
import { openUrlInBrowser } from './openUrlInBrowser';

/**
 * Some browsers open windows only within a press. So an empty one opens at once, for an address that is yet to be asked
 * for; the function that it gives leads there, or closes the window without one.
 */
export function openBrowserAhead(): (url?: string) => void {
  const opened = window.open('', '_blank');
  if (!opened) return openUrlInBrowser;
  return (url) => {
    if (!isWebAddress(url)) return opened.close();
    opened.opener = null;
    opened.location.replace(url);
  };
}
