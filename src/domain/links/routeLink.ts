import { removeLeadingSlash } from '@/core/links/linkPaths';
import { routeDeepLinkForBypassWelcome, withoutBypassWelcome } from './accountLinks';
import { isAuthenticatedLink, routeCustomerLink } from './customerLinks';
import type { LinkContext } from './LinkContext';
import type { LinkState } from './LinkState';
import { BYPASS_WELCOME_DEEP_LINK_REGEX } from './linkPatterns';
import { isUnauthenticatedLink, routeSignedOutLink } from './signedOutLinks';

/** For whom a link is: those who are signed in, or those who aren't. */
export type LinkAudience = 'customer' | 'signedOut';

/** `isKnown` when the customer is signed in, or only has to show a finger, a face or the passcode. */
export function audienceOf(link: string, isKnown: boolean): LinkAudience | undefined {
  const path = removeLeadingSlash(link);
  if (isUnauthenticatedLink(path)) return 'signedOut';
  if (!isAuthenticatedLink(path)) return undefined;
  return BYPASS_WELCOME_DEEP_LINK_REGEX.test(path) && !isKnown ? 'signedOut' : 'customer';
}

/** Where a link leads its audience; nowhere while its data is on the way, or for good. */
export function routeLink(
  link: string,
  audience: LinkAudience,
  context: LinkContext,
): LinkState | undefined {
  const path = removeLeadingSlash(link);
  if (audience === 'customer') return routeCustomerLink(withoutBypass(path), context);
  return isUnauthenticatedLink(path)
    ? routeSignedOutLink(path, context)
    : routeDeepLinkForBypassWelcome(path, context.deferLink);
}

const withoutBypass = (path: string) =>
  BYPASS_WELCOME_DEEP_LINK_REGEX.test(path) ? withoutBypassWelcome(path) : path;
