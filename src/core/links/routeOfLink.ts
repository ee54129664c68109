import type { getStateFromPath } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { baseLogger } from '@/core/logger/baseLogger';
import { isPartner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { updateOauth } from '@/core/store/slices/oauthSlice';
import { addUTMS, type UtmName } from '@/core/store/slices/utmsSlice';
import { vantuStore } from '@/core/store/vantuStore';
import {
  CLIENT_ID_QUERY_PARAM_KEY,
  PARTNER_QUERY_PARAM_KEY,
  PRODUCT_TYPE_QUERY_PARAM_KEY,
  STATE_QUERY_PARAM_KEY,
} from './queryParamKeys';

const logger = baseLogger.extend('Linking');

type LinkRoute = NonNullable<ReturnType<typeof getStateFromPath>>;

/** Links that do more than open a screen, by their path. */
const ROUTERS = new Map<string, (query: URLSearchParams) => LinkRoute | undefined>([
  ['link/partner-lead/callback', routeForPartnerLeadOAuthCallback],
  ['link/oauth/authorize', routeDeepLinkForOauth],
]);

export function routeOfLink(link: string): LinkRoute | undefined {
  const [path = '', query] = removeLeadingSlash(link).split('?');
  return ROUTERS.get(path)?.(new URLSearchParams(query));
}

export const removeLeadingSlash = (path: string) => path.replace(/^\//, '');

/** For customers whom a partner's page sends to open a checking account. */
export function routeForPartnerLeadOAuthCallback(query: URLSearchParams): LinkRoute | undefined {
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
  return signInRoute('OAuthCallback', {
    partner,
    productIntent: productIntent.split(','),
    additionalSearchParams: `${query}`,
  });
}

/** For customers whom another service sends to give it access to their account. */
export function routeDeepLinkForOauth(query: URLSearchParams): LinkRoute | undefined {
  const clientId = query.get(CLIENT_ID_QUERY_PARAM_KEY);
  const state = query.get(STATE_QUERY_PARAM_KEY);
  if (!clientId || !state) {
    logger.error('Missing param for plaid oauth. Routing user to Welcome screen.', {
      clientId,
      hasState: !!state,
    });
    return undefined;
  }
  dispatchSoon(updateOauth({ clientId, state, isInFlow: true }));
  logger.info('Successfully entered the plaid oauth flow');
  return signInRoute('StartPhonePasswordless', { phoneNumber: '' });
}

/** A page of signing in, from which the way back leads to the welcome screen. */
const signInRoute = (name: string, params?: object): LinkRoute => ({
  routes: [{ name: 'Auth', state: { index: 1, routes: [{ name: 'Welcome' }, { name, params }] } }],
});

/** The link that starts the app is read while the screens render, when the store mustn't change. */
const dispatchSoon = (action: UnknownAction) =>
  queueMicrotask(() => vantuStore.store.dispatch(action));
