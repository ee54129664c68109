/*
 * Passes on the campaign tags of a partner's link, then checks its partner and product, and gives
 * the route to the callback page only when both are accepted. The tags are queued before the
 * checks, so a link that is turned down still has them dispatched.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { isPartner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { addUTMS, type UtmName } from '@/core/store/slices/utmsSlice';
import { PARTNER_QUERY_PARAM_KEY, PRODUCT_TYPE_QUERY_PARAM_KEY } from '../queryParamKeys';
import { dispatchSoon } from './dispatchSoon';
import { type LinkRoute, signInRoute } from './linkRoute';

const logger = baseLogger.extend('Linking');

/** For customers whom a partner's page sends to open a checking account. */
export function routeForPartnerLeadOAuthCallback(query: URLSearchParams): LinkRoute | undefined {
  // An absent tag reads as null and becomes undefined here, while one that is present but empty
  // stays an empty string.
  const read = (name: UtmName) => query.get(name) ?? undefined;
  dispatchSoon(
    addUTMS({
      utm_source: read('utm_source'),
      utm_medium: read('utm_medium'),
      utm_campaign: read('utm_campaign'),
      utm_content: read('utm_content'),
      utm_term: read('utm_term'),
    }),
  );
  const partner = query.get(PARTNER_QUERY_PARAM_KEY);
  const productIntent = query.get(PRODUCT_TYPE_QUERY_PARAM_KEY);
  if (!isPartner(partner)) {
    logger.error(
      'Attempted to route to OAuthCallback, but no partner was provided. Routing user to Welcome screen.',
    );
    return undefined;
  }
  if (productIntent !== PRODUCT_TYPES.VANTU_BANKING) {
    logger.error(
      `Attempted to route to OAuthCallback, but no valid product intent was provided. Routing user to Welcome screen. Product intent:${productIntent}`,
    );
    return undefined;
  }
  // The page gets the whole query once more as encoded text, partner and product included, without
  // a leading question mark.
  return signInRoute('OAuthCallback', {
    partner,
    productIntent: productIntent.split(','),
    additionalSearchParams: `${query}`,
  });
}
