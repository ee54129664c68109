import { parseUrl } from './parseUrl';
import { WEBVIEW_LINKS } from './webviewLinks';

const pages = WEBVIEW_LINKS.map((link) => new URL(link));

export function isWebviewLink(link: string): boolean {
  const url = parseUrl(link);
  return pages.some(
    ({ origin, pathname }) => url?.origin === origin && url.pathname.startsWith(pathname),
  );
}
