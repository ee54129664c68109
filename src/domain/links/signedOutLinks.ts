/*
 * Decides which links open without a sign-in and turns them into the navigation state to show. A
 * table pairs patterns with routes and is searched from the top, so the first match wins. Both
 * exports use that same search, one to ask whether a link belongs here and one to run its route.
 * Routes write to the store through `dispatch` while they work out the state, so running one has
 * effects beyond its result. Those that depend on feature flags put the link off until the flags
 * are there.
 */
import {
  routeDeepLinkForMagicLink,
  routeDeepLinkForOauth,
  routeDeepLinkForPasscodeReset,
} from './accountLinks';
import {
  routeDeepLinkForCreditCardOnboardingEcom,
  routeDeepLinkForCreditCardOnboardingOrganic,
} from './creditCardLinks';
import type { LinkContext } from './LinkContext';
import { type LinkState, WELCOME } from './LinkState';
import * as patterns from './linkPatterns';
import {
  routeDeepLinkForAutoLinkedVantuCashAccount,
  routeDeepLinkForCardLinkOnboarding,
  routeDeepLinkForWebSlimOnboarding,
  routeForPartnerLeadOAuthCallback,
  routeForPrequalPosLoanOAuthCallback,
} from './partnerLinks';
import { routeDeepLinkForOnboarding, routeDeepLinkForRAF } from './signUpLinks';
import {
  routeDeepLinkForCreditScoreOnboarding,
  routeDeepLinkForTamloLatestDeal,
  routeDeepLinkForWalletEcom,
  routeDeepLinkForWalletEcomV2,
  routeDeepLinkForWalletOnboarding,
  routeDeepLinkForWalletOnboardingV2,
} from './walletLinks';

/**
 * Undefined means that there is nowhere to go for now. The two partner callbacks in the table
 * replace it with `WELCOME`, so they always lead somewhere.
 */
type Route = (path: string, context: LinkContext) => LinkState | undefined;

/** A route that needs no more than the store. */
const inStore =
  (route: (path: string, dispatch: LinkContext['dispatch']) => LinkState | undefined): Route =>
  (path, { dispatch }) =>
    route(path, dispatch);

/** The version of an onboarding is known once the flags are. */
const withFlags =
  (route: Route): Route =>
  (path, context) => {
    // Checked on each call rather than when the table is built, so a link that comes back after
    // the flags have loaded gets through.
    if (context.flags.isLDFlagsInitialized) return route(path, context);
    // The path is put off whole and before the route has run, so nothing is dispatched for it yet.
    context.deferLink(path);
    return undefined;
  };

/** The links that open without anybody being signed in. */
const SIGNED_OUT_LINKS: [RegExp, Route][] = [
  [/^link\/welcome\/?(?:\?.*)?$/, () => WELCOME],
  [patterns.MAGIC_LINK_STEP_UP_REGEX, routeDeepLinkForMagicLink],
  [patterns.AUTH_RESET_PASSCODE_WITH_TOKEN_REGEX, routeDeepLinkForPasscodeReset],
  [patterns.OAUTH_DEEP_LINK_REGEX, inStore(routeDeepLinkForOauth)],
  [
    patterns.PARTNER_LEAD_OAUTH_CALLBACK_DEEP_LINK_REGEX,
    (path, { dispatch }) => routeForPartnerLeadOAuthCallback(path, dispatch) ?? WELCOME,
  ],
  [
    patterns.PREQUAL_POS_LOAN_OAUTH_CALLBACK_DEEP_LINK_REGEX,
    (path, { dispatch }) => routeForPrequalPosLoanOAuthCallback(path, dispatch) ?? WELCOME,
  ],
  [patterns.ONBOARDING_DEEP_LINK_REGEX, onboardingRoute()],
  [patterns.WEB_ONLY_ONBOARDING_DEEP_LINK_REGEX, onboardingRoute()],
  [
    patterns.WEB_RETAIL_LINK_CARD_ONBOARDING_DEEP_LINK_REGEX,
    inStore(routeDeepLinkForCardLinkOnboarding),
  ],
  [patterns.WEB_SLIM_ONLY_ONBOARDING_DEEP_LINK_REGEX, inStore(routeDeepLinkForWebSlimOnboarding)],
  [
    patterns.WEB_ONLY_VANTU_CASH_AUTOLINKED_ACCOUNT_LINK_REGEX,
    inStore(routeDeepLinkForAutoLinkedVantuCashAccount),
  ],
  [patterns.WEB_ONLY_REFER_A_FRIEND_DEEP_LINK_REGEX, inStore(routeDeepLinkForRAF)],
  [
    patterns.TAMLO_ONBOARDING_DEEP_LINK_REGEX,
    withFlags((_, { dispatch, flags }) =>
      routeDeepLinkForWalletOnboarding(dispatch, flags.getOnboardingV2Enabled()),
    ),
  ],
  [
    patterns.TAMLO_V2_ONBOARDING_DEEP_LINK_REGEX,
    (_, { dispatch }) => routeDeepLinkForWalletOnboardingV2(dispatch),
  ],
  [patterns.TAMLO_DEEP_LINK_REGEX, checkoutRoute('signUp')],
  [patterns.TAMLO_MANAGE_DEEP_LINK_REGEX, checkoutRoute('manage')],
  [
    patterns.TAMLO_V2_DEEP_LINK_REGEX,
    (path, { dispatch, launchUtms }) =>
      routeDeepLinkForWalletEcomV2(path, dispatch, 'signUp', launchUtms),
  ],
  [
    patterns.TAMLO_V2_MANAGE_DEEP_LINK_REGEX,
    (path, { dispatch, launchUtms }) =>
      routeDeepLinkForWalletEcomV2(path, dispatch, 'manage', launchUtms),
  ],
  [patterns.TAMLO_LATEST_DEAL_DEEP_LINK_REGEX, inStore(routeDeepLinkForTamloLatestDeal)],
  [patterns.CREDIT_INSIGHTS_CS_DEEP_LINK_REGEX, inStore(routeDeepLinkForCreditScoreOnboarding)],
  [
    patterns.CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX,
    (path, { dispatch }) => routeDeepLinkForCreditCardOnboardingOrganic(path, false, dispatch),
  ],
  [
    patterns.WEB_ONLY_CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX,
    (path, { dispatch }) => routeDeepLinkForCreditCardOnboardingOrganic(path, true, dispatch),
  ],
  [
    patterns.WEB_ONLY_CREDIT_CARD_ECOM_ONBOARDING_DEEP_LINK_REGEX,
    inStore(routeDeepLinkForCreditCardOnboardingEcom),
  ],
];

/**
 * Has to stay a function declaration: the table above calls it while the module loads, which works
 * only because declarations are hoisted. The same goes for `checkoutRoute`.
 */
function onboardingRoute(): Route {
  return withFlags((path, { dispatch, flags }) =>
    routeDeepLinkForOnboarding(path, dispatch, flags),
  );
}

/**
 * The mode must fit the pattern beside it in the table, since the route picks its own pattern by
 * mode to read the query. Where that one doesn't match, no code is found and the shopper ends at
 * `WELCOME`.
 */
function checkoutRoute(mode: 'signUp' | 'manage'): Route {
  // The flag is read only after `withFlags` has seen that the flags are loaded. When on, the
  // checkout opens on its landing screen, otherwise on the phone number.
  return withFlags((path, { dispatch, flags }) =>
    routeDeepLinkForWalletEcom(path, dispatch, mode, flags.getEcomV2Enabled()),
  );
}

/**
 * Patterns in the table must do without the `g` and `y` flags, with which `test` remembers its
 * position and can miss the same link on the next call.
 */
const find = (path: string) => SIGNED_OUT_LINKS.find(([pattern]) => pattern.test(path));

/**
 * Looks the link up without running its route, so asking changes nothing in the store and defers
 * nothing.
 */
export const isUnauthenticatedLink = (path: string): boolean => find(path) !== undefined;

/**
 * Undefined can mean that no pattern matched or that the route has deferred the link;
 * `isUnauthenticatedLink` tells the two apart.
 */
export const routeSignedOutLink = (path: string, context: LinkContext): LinkState | undefined =>
  find(path)?.[1](path, context);
