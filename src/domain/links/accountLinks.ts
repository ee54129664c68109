import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { withoutQuery } from '@/core/links/linkPaths';
import {
  CLIENT_ID_QUERY_PARAM_KEY,
  STATE_QUERY_PARAM_KEY,
  TOKEN_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import { baseLogger } from '@/core/logger/baseLogger';
import { updateOauth } from '@/core/store/slices/oauthSlice';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, WELCOME } from './LinkState';
import {
  AUTH_RESET_PASSCODE_WITH_TOKEN_REGEX,
  BYPASS_WELCOME_DEEP_LINK_REGEX,
  MAGIC_LINK_STEP_UP_REGEX,
  OAUTH_DEEP_LINK_REGEX,
} from './linkPatterns';
import { getParamIfValid } from './onboardingLinkParams';
import { queryOf } from './utms';

const logger = baseLogger.extend('LINKING');

/** Whether a link was sent by e-mail for a sign-in that is under way. */
export const isMailedLink = (path: string): boolean =>
  [MAGIC_LINK_STEP_UP_REGEX, AUTH_RESET_PASSCODE_WITH_TOKEN_REGEX].some((link) => link.test(path));

/** The link without what made it skip the welcome screen. */
export function withoutBypassWelcome(path: string): string {
  const query = queryOf(path);
  query.delete('bypassWelcome');
  return query.size ? `${withoutQuery(path)}?${query}` : withoutQuery(path);
}

/** Keeps the link for later and starts signing in right away. */
export function routeDeepLinkForBypassWelcome(
  path: string,
  deferLink: (link: string) => void,
): LinkState | undefined {
  if (!BYPASS_WELCOME_DEEP_LINK_REGEX.test(path)) {
    logger.error('Unexpected path format for bypass welcome deeplink', { path });
    return undefined;
  }
  try {
    deferLink(withoutBypassWelcome(path));
  } catch (error) {
    logger.error('Error calling deferLink when bypassWelcome is present', {
      error: getMessageFromError(error),
    });
  }
  return leadTo('StartPhonePasswordless', { phoneNumber: '' });
}

export function routeDeepLinkForPasscodeReset(path: string): LinkState {
  const match = path.match(AUTH_RESET_PASSCODE_WITH_TOKEN_REGEX);
  if (!match) {
    logger.error('Failed to route to PasscodeReset. Routing user to Welcome screen.');
    return WELCOME;
  }
  const resetToken = getParamIfValid(new URLSearchParams(match[1]), TOKEN_QUERY_PARAM_KEY);
  if (!resetToken) {
    logger.error('Missing token. Routing user to Welcome screen.');
    return WELCOME;
  }
  return leadTo('PasscodeReset', { resetToken });
}

/** Without a token its screen says that the link doesn't work, and offers another. */
export const routeDeepLinkForMagicLink = (path: string): LinkState =>
  leadTo('MagicLink', {
    token: getParamIfValid(
      new URLSearchParams(path.match(MAGIC_LINK_STEP_UP_REGEX)?.[1]),
      TOKEN_QUERY_PARAM_KEY,
    ),
  });

/** For customers whom another service sends to give it access to their account. */
export function routeDeepLinkForOauth(path: string, dispatch: LinkDispatch): LinkState {
  const match = path.match(OAUTH_DEEP_LINK_REGEX);
  if (!match) {
    logger.error('Unexpected param count for plaid oauth. Routing user to Welcome screen.');
    return WELCOME;
  }
  const query = new URLSearchParams(match[1]);
  const clientId = getParamIfValid(query, CLIENT_ID_QUERY_PARAM_KEY);
  const state = getParamIfValid(query, STATE_QUERY_PARAM_KEY);
  if (!clientId || !state) {
    logger.error('Missing param for plaid oauth. Routing user to Welcome screen.', {
      hasClientId: !!clientId,
      hasState: !!state,
    });
    return WELCOME;
  }
  dispatch(updateOauth({ clientId, state, isInFlow: true }));
  logger.info('Successfully entered the plaid oauth flow');
  return leadTo('StartPhonePasswordless', { phoneNumber: '' });
}
