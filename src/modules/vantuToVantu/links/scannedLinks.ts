import { LINK_HOSTS } from '@/core/links/linkHosts';
import { parseLinkOnHosts } from '@/core/links/parseLinkOnHosts';
import { parseUrl } from '@/core/links/parseUrl';
import { readLinkPath } from './readLinkPath';

/** Anyone can print a code, so only our own links for paying people are followed. */
export const canNavigate = (text: string): boolean =>
  parseLinkOnHosts(text, LINK_HOSTS)?.pathname.startsWith('/link/vantuToVantu/') === true;

export function isAuthUsernameInVantuToVantuLink(text: string, username?: string): boolean {
  const link = readLinkPath(parseUrl(text)?.pathname ?? '');
  return !!link && ['send', 'request'].includes(link.action) && link.username === username;
}
