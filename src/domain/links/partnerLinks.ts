/*
 * Routes the links with which partners send customers into the app. The routers read the path,
 * pass what they learned to the store through dispatch and return the screens to open, in that
 * order. Links that lack what they need are logged. After that, some routers answer with a
 * fallback screen, while the two OAuth callbacks return undefined and leave the next step to their
 * caller.
 */
import {
  PARTNER_QUERY_PARAM_KEY,
  PARTNER_RETURN_URL_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import { baseLogger } from '@/core/logger/baseLogger';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { updateTamloWalletLatestDealAuthCode } from '@/domain/wallet/tamloSlice';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, stacked, WELCOME } from './LinkState';
import {
  PARTNER_LEAD_OAUTH_CALLBACK_DEEP_LINK_REGEX,
  PREQUAL_POS_LOAN_OAUTH_CALLBACK_DEEP_LINK_REGEX,
  WEB_ONLY_VANTU_CASH_AUTOLINKED_ACCOUNT_LINK_REGEX,
  WEB_SLIM_ONLY_ONBOARDING_DEEP_LINK_REGEX,
} from './linkPatterns';
import {
  getParamIfValid,
  parseOAuthUrlParams,
  parseOnboardingUrlParams,
  parsePrequalPosLoanOAuthUrlParams,
} from './onboardingLinkParams';
import { updateStateWithDeepLinkParams } from './updateStateWithDeepLinkParams';
import { parseUtmsFromDeeplinkUrl, queryOf } from './utms';

const logger = baseLogger.extend('LINKING');

/** The partner's short way in: to its latest offer, or to the consent that its service desk asks for. */
export function routeDeepLinkForWebSlimOnboarding(path: string, dispatch: LinkDispatch): LinkState {
  // A failed match isn't caught here. The four values read from it are then undefined, and the
  // code runs on to the last return.
  const match = path.match(WEB_SLIM_ONLY_ONBOARDING_DEEP_LINK_REGEX);
  const { auth_code, partner, productIntent, consentId } = parseOnboardingUrlParams(match);
  const isFromServiceDesk = partner === Partner.GROVANE_MONEY_SERVICES;
  // A code from the service desk is passed over, so that its link goes on to the consent below.
  // For another partner, or none, the code wins even over a consentId, and partner and product
  // aren't stored.
  if (auth_code && !isFromServiceDesk) {
    dispatch(updateTamloWalletLatestDealAuthCode(auth_code));
    return leadTo('WalletLatestOffer');
  }
  // Skipped without a match, so that a path that can't be read doesn't send a set of undefined
  // values to the store.
  if (match) updateStateWithDeepLinkParams(dispatch)({ productIntent, partner, consentId });
  if (isFromServiceDesk && consentId) {
    return leadTo('Onboarding', {
      screen: 'QuilletOnboardingGrantConsentScreen',
      params: { consentId },
    });
  }
  // Both failures end on the same screen, and the log tells them apart. The second message also
  // covers a link that matched but has neither a code nor the service desk as its partner.
  if (isFromServiceDesk) {
    logger.error(
      'Attempted to route to Check Cashing Onboarding, but no consentId was provided. Routing to QuilletOnboardingConsentExpiredScreen',
    );
  } else logger.error('error parsing deep link', { path });
  return leadTo('Onboarding', { screen: 'QuilletOnboardingConsentExpiredScreen' });
}

export function routeDeepLinkForAutoLinkedVantuCashAccount(
  path: string,
  dispatch: LinkDispatch,
): LinkState {
  if (!WEB_ONLY_VANTU_CASH_AUTOLINKED_ACCOUNT_LINK_REGEX.test(path)) {
    logger.error('error parsing deep link', { path });
    return WELCOME;
  }
  // The query comes from the path itself, not from a group of the pattern, which serves here just
  // as a gate.
  const query = queryOf(path);
  const partners = Object.keys(Partner) as Partner[];
  const partner = getParamIfValid(query, PARTNER_QUERY_PARAM_KEY, partners);
  if (!partner) {
    // The page says that an account is open, which only a partner can know.
    logger.error('A link to an account that a partner opened names no partner');
    return WELCOME;
  }
  // Reached with a listed partner alone. The return address may be undefined, as a link without
  // one is still accepted.
  updateStateWithDeepLinkParams(dispatch)({
    partner,
    partnerOnboardingReturnUrl: getParamIfValid(query, PARTNER_RETURN_URL_QUERY_PARAM_KEY),
  });
  return leadTo('Onboarding', { screen: 'VantuCashAutoLinkedAccountScreen' });
}

/** For whoever bought a card in a store. */
export function routeDeepLinkForCardLinkOnboarding(
  path: string,
  dispatch: LinkDispatch,
): LinkState {
  // Partner and product are fixed, and the path isn't matched against a pattern, so the caller
  // must have recognised the link already. The path gives nothing but the UTMs.
  updateStateWithDeepLinkParams(dispatch)({
    partner: Partner.GROVANE_RETAIL,
    productIntent: PRODUCT_TYPES.VANTU_BANKING,
  });
  // Names source as the alternative to utm_source, which the OAuth callbacks below don't do.
  dispatch(
    addUTMS(parseUtmsFromDeeplinkUrl({ path, alternativeParams: { utm_source: 'source' } })),
  );
  return stacked(WELCOME, leadTo('Onboarding', { screen: 'OnboardingActivateCardLanding' }));
}

/** For customers whom a partner's page sends to open a checking account. */
export function routeForPartnerLeadOAuthCallback(
  path: string,
  dispatch: LinkDispatch,
): LinkState | undefined {
  const match = path.match(PARTNER_LEAD_OAUTH_CALLBACK_DEEP_LINK_REGEX);
  if (!match) {
    logger.error('Failed to route to OAuthCallback. Routing user to Welcome screen.');
    // Undefined, unlike the WELCOME of the routers above, leaves the choice of a screen to the
    // caller.
    return undefined;
  }
  // The UTMs are stored before partner and product are checked, so a link that is turned down
  // below still leaves its campaign data in the store. A path that fails the match leaves none.
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  const { partner, productIntent } = parseOAuthUrlParams(match);
  if (!partner) {
    logger.error(
      'Attempted to route to OAuthCallback, but no partner was provided. Routing user to Welcome screen.',
    );
    return undefined;
  }
  // The parser lets any text through, so the product is checked here. A missing one fails too.
  if (productIntent !== PRODUCT_TYPES.VANTU_BANKING) {
    logger.error(
      `Attempted to route to OAuthCallback, but no valid product intent was provided. Routing user to Welcome screen. Product intent:${productIntent}`,
    );
    return undefined;
  }
  // The template turns the parsed query back into a text without a leading question mark.
  return leadTo('OAuthCallback', {
    partner,
    productIntent: [productIntent],
    additionalSearchParams: `${queryOf(path)}`,
  });
}

/** For shoppers who were told how much they could borrow. */
export function routeForPrequalPosLoanOAuthCallback(
  path: string,
  dispatch: LinkDispatch,
): LinkState | undefined {
  // The steps and their order are those of routeForPartnerLeadOAuthCallback: match, UTMs, partner,
  // product. Pattern, accepted product and screen differ.
  const match = path.match(PREQUAL_POS_LOAN_OAUTH_CALLBACK_DEEP_LINK_REGEX);
  if (!match) {
    logger.error(
      'Failed to route to Prequal Pos loan OAuthCallback. Routing user to Welcome screen.',
    );
    return undefined;
  }
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  const { partner, productIntent, loanAmount } = parsePrequalPosLoanOAuthUrlParams(match);
  if (!partner) {
    logger.error(
      'Attempted to route to Prequal Pos loan OAuthCallback, but no partner was provided. Routing user to Welcome screen.',
    );
    return undefined;
  }
  // VANTU_BANKING, which the other callback demands, is turned down here.
  if (productIntent !== PRODUCT_TYPES.VANTU_POS_LOAN) {
    logger.error(
      'Attempted to route to Prequal Pos loan OAuthCallback, but no valid product intent was provided. Routing user to Welcome screen. Product intent: ',
      { productIntent },
    );
    return undefined;
  }
  // The amount isn't required: a link without one opens the same screen with loanAmount undefined.
  return leadTo('PosLoanOAuthCallback', {
    partner,
    productIntent: [productIntent],
    additionalSearchParams: `${queryOf(path)}`,
    loanAmount,
  });
}
