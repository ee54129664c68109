/*
 * Holds the two pure steps around submitting a partner's lead: one maps the link's query to the
 * request, the other turns the offer's address into a destination. Neither keeps state or
 * navigates; the caller sends the lead and acts on the destination. The same campaign metadata can
 * be handed to both, so that the back end and an outside page learn the same.
 */
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { LINK_HOSTS } from '@/core/links/linkHosts';
import {
  CODE_QUERY_PARAM_KEY,
  CONTEXT_QUERY_PARAM_KEY,
  COOKIELESS_QUERY_PARAM_KEY,
  POS_LOAN_SHOPPER_CONTEXT_KEY,
  SHARE_PROFILE_QUERY_PARAM_KEY,
  SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY,
  SIGNATURE_QUERY_PARAM_KEY,
  TIMESTAMP_QUERY_PARAM_KEY,
  TRANSACTION_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import { config } from '@/core/settings/config';
import type { PartnerLead } from '@/domain/authUser/endpoints';
import type { PartnerLeadLink } from './routes';

type Visit = Pick<PartnerLeadLink, 'partner' | 'productIntent'> & {
  /** Of the link that the partner sent the customer with. */
  query: URLSearchParams;
  metadata: Record<string, string>;
};

const AGREED = 'y';

export function toPartnerLead({ partner, productIntent, query, metadata }: Visit): PartnerLead {
  // get gives null for a missing key and an empty string for a bare one; both become undefined
  // here, so the ?? fallbacks below also cover a key such as "context=".
  const read = (key: string) => query.get(key) || undefined;
  return {
    auth_token: read(CODE_QUERY_PARAM_KEY),
    product_types: productIntent,
    partner_id: partner,
    signature: read(SIGNATURE_QUERY_PARAM_KEY) ?? '',
    timestamp: read(TIMESTAMP_QUERY_PARAM_KEY) ?? '',
    shopper_context: read(CONTEXT_QUERY_PARAM_KEY) ?? read(POS_LOAN_SHOPPER_CONTEXT_KEY),
    share_profile: read(SHARE_PROFILE_QUERY_PARAM_KEY) === AGREED,
    transaction_id: read(TRANSACTION_ID_QUERY_PARAM_KEY) ?? '',
    partner_app_version: read(SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY),
    metadata,
  };
}

const OWN_HOST = new URL(config.VANTU_WEB_URL).hostname;

type Handover = { metadata: Record<string, string>; isCookieless: boolean };

type Destination = { pathInApp: string } | { page: string };

/** Where an offer leads: on within the app, or to a page that learns how the customer came. */
export function toDestination(redirectUrl: string, handover: Handover): Destination {
  const url = new URL(redirectUrl);
  // The constructor above throws on relative or malformed text, but accepts schemes other than the
  // web's, so those need this check of their own.
  if (!isWebAddress(url.href)) throw new Error('The offer leads to no web page');
  if (isOwn(url)) return { pathInApp: url.pathname + url.search };
  // Later spreads win: the campaign replaces keys the address already has, and repeated keys
  // shrink to their last value. Spreading false adds nothing, so the cookieless key appears only
  // when it is true.
  url.search = `${new URLSearchParams({
    ...Object.fromEntries(url.searchParams),
    ...handover.metadata,
    ...(handover.isCookieless && { [COOKIELESS_QUERY_PARAM_KEY]: 'true' }),
  })}`;
  return { page: url.href };
}

/**
 * The dot before the host matters: with web.vantu.example as the own host, eu.web.vantu.example
 * matches and notweb.vantu.example doesn't. Link hosts must match exactly.
 */
const isOwn = ({ hostname }: URL) =>
  hostname === OWN_HOST || hostname.endsWith(`.${OWN_HOST}`) || LINK_HOSTS.includes(hostname);
