import { parseUrl } from './parseUrl';

/**
 * The link, when it is a secure one on exactly one of the hosts. Comparing beginnings of the text
 * instead would take "link.tamlo.example.evil.example" for ours.
 */
export function parseLinkOnHosts(link: string, hosts: string[]): URL | undefined {
  const url = parseUrl(link);
  return url?.protocol === 'https:' && hosts.includes(url.host) ? url : undefined;
}
