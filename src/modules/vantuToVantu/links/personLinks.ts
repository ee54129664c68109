import { LINK_HOSTS, parseLinkOnHosts, parseUrl } from '@/core/links/linkHosts';
import { config } from '@/core/settings/config';
import { VANTU_TO_VANTU_TRANSFER_SOURCE } from '@/domain/vantuToVantu/transferTypes';

/** Printed and shared codes outlive a change of host, so they all keep to the oldest one. */
export const toSendLink = (username: string): string =>
  `https://${config.LINK_HOST_LEGACY_DROVANA}/link/vantuToVantu/send/${encodeURIComponent(username)}/${VANTU_TO_VANTU_TRANSFER_SOURCE.QRCode}`;

const PATH = /^\/?link\/vantuToVantu\/([^/?#]+)\/([^/?#]+)(?:\/([^/?#]+))?\/?(?:[?#]|$)/i;

/** What a path such as "link/vantuToVantu/send/ana/QRCode" says. Its query has no say. */
export function readLinkPath(path: string) {
  const [, action, username, source] = PATH.exec(path) ?? [];
  if (!action || !username) return undefined;
  try {
    return { action: action.toLowerCase(), username: decodeURIComponent(username), source };
  } catch {
    return undefined;
  }
}

/** Anyone can print a code, so only our own links for paying people are followed. */
export const canNavigate = (text: string): boolean =>
  parseLinkOnHosts(text, LINK_HOSTS)?.pathname.startsWith('/link/vantuToVantu/') === true;

export function isAuthUsernameInVantuToVantuLink(text: string, username?: string): boolean {
  const link = readLinkPath(parseUrl(text)?.pathname ?? '');
  return !!link && ['send', 'request'].includes(link.action) && link.username === username;
}
