/*
 * Finds the router for a link by its path and gives it the query. The result is undefined both for
 * an unknown path and for a query that the router refuses, so a caller can't tell the two apart.
 */
import { removeLeadingSlash } from '../removeLeadingSlash';
import type { LinkRoute } from './linkRoute';
import { routeDeepLinkForOauth } from './routeDeepLinkForOauth';
import { routeForPartnerLeadOAuthCallback } from './routeForPartnerLeadOAuthCallback';

/** Links that do more than open a screen, by their path. */
const ROUTERS = new Map<string, (query: URLSearchParams) => LinkRoute | undefined>([
  ['link/partner-lead/callback', routeForPartnerLeadOAuthCallback],
  ['link/oauth/authorize', routeDeepLinkForOauth],
]);

export function routeOfLink(link: string): LinkRoute | undefined {
  // Without a question mark `query` is undefined, and the router gets empty parameters.
  const [path = '', query] = removeLeadingSlash(link).split('?');
  return ROUTERS.get(path)?.(new URLSearchParams(query));
}
