/*
 * Sorts an offer's address into a path within the app or an outside page, and throws when it is
 * neither absolute nor a web address.
 */
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { COOKIELESS_QUERY_PARAM_KEY } from '@/core/links/queryParamKeys';
import { config } from '@/core/settings/config';

type Handover = { metadata: Record<string, string>; isCookieless: boolean };
type Destination = { pathInApp: string } | { page: string };

const OWN_HOST = new URL(config.VANTU_WEB_URL).hostname;

const isOwn = ({ hostname }: URL) => hostname === OWN_HOST || hostname.endsWith(`.${OWN_HOST}`);

/** Where an offer leads: on within the app, or to a page that learns how the customer came. */
export function toDestination(redirectUrl: string, handover: Handover): Destination {
  const url = new URL(redirectUrl);
  if (!isWebAddress(url.href)) throw new Error('The offer leads to no web page');
  if (isOwn(url)) return { pathInApp: url.pathname + url.search };
  // Built in order of precedence: the address's own query, then the campaign, then the cookieless
  // mark. With utm_source=old in the address and shop in the metadata, shop is sent on.
  url.search = `${new URLSearchParams({
    ...Object.fromEntries(url.searchParams),
    ...handover.metadata,
    ...(handover.isCookieless && { [COOKIELESS_QUERY_PARAM_KEY]: 'true' }),
  })}`;
  return { page: url.href };
}
