import { parseUrl } from './parseUrl';

/** Whether the address begins with the other. Parsed, a look-alike host doesn't begin like the real one. */
export function isUrlWithin(address: string, start: string): boolean {
  const startUrl = parseUrl(start);
  return startUrl !== undefined && parseUrl(address)?.href.startsWith(startUrl.href) === true;
}
