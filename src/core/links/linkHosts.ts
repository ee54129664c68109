import { config } from '@/core/settings/config';

/** The hosts whose links open in the app. */
export const LINK_HOSTS = [
  config.LINK_HOST_LEGACY_DROVANA,
  config.LINK_HOST_LEGACY_VANTU,
  config.LINK_HOST,
];

/**
 * The link, when it is a secure one on exactly one of the hosts. Comparing beginnings of the text
 * instead would take "link.tamlo.example.evil.example" for ours.
 */
export function parseLinkOnHosts(link: string, hosts: string[]): URL | undefined {
  const url = parseUrl(link);
  return url?.protocol === 'https:' && hosts.includes(url.host) ? url : undefined;
}

/** Whether the address begins with the other. Parsed, a look-alike host doesn't begin like the real one. */
export function isUrlWithin(address: string, start: string): boolean {
  const startUrl = parseUrl(start);
  return startUrl !== undefined && parseUrl(address)?.href.startsWith(startUrl.href) === true;
}

export function parseUrl(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
