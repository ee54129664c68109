/*
 * Turns the query of an authorize link into a sign-in route and hands the sender's client id and
 * state to the store. The store is written in a microtask, so the route is returned before the
 * store holds them.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { updateOauth } from '@/core/store/slices/oauthSlice';
import { CLIENT_ID_QUERY_PARAM_KEY, STATE_QUERY_PARAM_KEY } from '../queryParamKeys';
import { dispatchSoon } from './dispatchSoon';
import { type LinkRoute, signInRoute } from './linkRoute';

const logger = baseLogger.extend('Linking');

/** For customers whom another service sends to give it access to their account. */
export function routeDeepLinkForOauth(query: URLSearchParams): LinkRoute | undefined {
  const clientId = query.get(CLIENT_ID_QUERY_PARAM_KEY);
  const state = query.get(STATE_QUERY_PARAM_KEY);
  // An empty value counts as missing, just like an absent one, and nothing is dispatched for such
  // a link.
  if (!clientId || !state) {
    logger.error('Missing param for plaid oauth. Routing user to Welcome screen.', {
      clientId,
      state,
    });
    return undefined;
  }
  dispatchSoon(updateOauth({ clientId, state, isInFlow: true }));
  logger.info('Successfully entered the plaid oauth flow');
  return signInRoute('StartPhonePasswordless', { phoneNumber: '' });
}
