import { withoutQuery } from '@/core/links/linkPaths';
import type { RouteName } from '@/core/navigation/Target';
import { hasTabs } from '@/platform/hasTabs';
import {
  handleBankingFeatureAvailabilityLink,
  isBankingAvailabilityCheckReqLink,
} from './bankingLinks';
import { routeDeepLinkForCreditCardCrossSellOrganic } from './creditCardLinks';
import {
  getCreditScoreFactorsRoute,
  getCreditScoreRoute,
  ROUTE_CREDIT_BUILDER_PAYMENT,
  routeDeepLinkForCBOnboarding,
  routeDeepLinkForCreditInsightsCrossSell,
} from './creditLinks';
import type { LinkContext } from './LinkContext';
import { CLOSED, type LinkState, leadTo } from './LinkState';
import {
  buildPocketDetailPath,
  buildTransactionDetailsState,
  buildTransactionSearchPath,
  isPocketDetailPath,
  isTransactionsDetailPath,
  isTransactionsSearchPath,
} from './linkedPockets';
import * as patterns from './linkPatterns';
import { isLoanOrderLink, routeLoanOrderForCustomer } from './loanOrderLinks';
import {
  handlePayLaterLink,
  routeDeepLinkForInAppPrequal,
  routeDeepLinkForPosLoanDetails,
} from './payLaterLinks';
import { stateOfPlainLink } from './plainLinks';
import { handlePointsLink, handleRewardsLink } from './rewardLinks';
import { buildSupportChatPath } from './supportChatLinks';
import { isCheckoutLink, routeCheckoutForCustomer } from './walletLinks';

type Family = {
  isLink: (path: string) => boolean;
  /** Where its screens stand, if that can't be seen from the link alone. */
  stack?: RouteName;
  route: (path: string, context: LinkContext) => LinkState | null | undefined;
};

const matches = (pattern: RegExp) => (path: string) => pattern.test(path);

/** Maps the path that a builder gives, if it gives one. */
const stateOf = (path: string | null) => (path === null ? undefined : stateOfPlainLink(path));

/** Has a link wait until what it is checked against is there. */
const once =
  (dependency: 'isBankingPocketsReady' | 'isBankingUserFeaturesReady', route: Family['route']) =>
  (path: string, context: LinkContext) => {
    if (context.dependencies[dependency]) return route(path, context);
    context.deferLink(path);
    return undefined;
  };

/** The first that claims a link has it. */
const FAMILIES: Family[] = [
  {
    isLink: (path) => /^link\/(?:pay-later\/|landing\/home\/pay-later)/.test(path),
    stack: 'PayLater',
    route: (path, { deferLink, dependencies, userData }) =>
      handlePayLaterLink({ path, deferLink, userData, ...dependencies }),
  },
  {
    isLink: (path) => path.startsWith('link/points/'),
    stack: 'Points',
    route: (path, { deferLink, dependencies }) =>
      handlePointsLink({ path, deferLink, ...dependencies }),
  },
  {
    isLink: (path) => /^link\/(?:rewards\/|spend\/cashrewards|gasrewardsmay24)/.test(path),
    stack: 'Rewards',
    route: (path, { deferLink, dependencies }) =>
      handleRewardsLink({
        path,
        deferLink,
        ...dependencies,
        isBankingFeaturesReady: dependencies.isBankingUserFeaturesReady,
      }),
  },
  {
    isLink: matches(patterns.POS_LOAN_POCKET_DETAILS_PAYMENT_DEEP_LINK_REGEX),
    stack: 'LoanDetail',
    route: routeDeepLinkForPosLoanDetails,
  },
  {
    isLink: (path) => routeDeepLinkForInAppPrequal(path) !== undefined,
    route: routeDeepLinkForInAppPrequal,
  },
  {
    isLink: isBankingAvailabilityCheckReqLink,
    route: once('isBankingUserFeaturesReady', (path, { userData }) =>
      handleBankingFeatureAvailabilityLink({ path, ...userData.banking }),
    ),
  },
  {
    isLink: isPocketDetailPath,
    route: once('isBankingPocketsReady', (path, { userData }) =>
      stateOf(buildPocketDetailPath(path, userData.pockets)),
    ),
  },
  {
    isLink: isTransactionsSearchPath,
    route: once('isBankingPocketsReady', (path, { userData }) =>
      stateOf(buildTransactionSearchPath(path, userData.pockets)),
    ),
  },
  {
    isLink: isTransactionsDetailPath,
    route: once('isBankingPocketsReady', (path, { userData }) =>
      buildTransactionDetailsState(path, userData.pockets),
    ),
  },
  {
    isLink: matches(patterns.SUPPORT_CHAT_DEEP_LINK_REGEX),
    route: (path, { userData }) => stateOf(buildSupportChatPath(path, userData.supportChat)),
  },
  {
    isLink: (path) => withoutQuery(path) === patterns.AUTHENTICATED_RETAIL_CARD_DEEP_LINK,
    // The card needs an account that its money goes to.
    route: once('isBankingPocketsReady', (_, { userData }) =>
      userData.pockets.some(({ type }) => type === 'Spending')
        ? leadTo('Card', { screen: 'EnterRetailCardDetails' })
        : leadTo('InAppOnboardBanking', { screen: 'InAppOnboardBankingInterstitial' }),
    ),
  },
  {
    isLink: matches(patterns.RETAIL_PATH_TO_YES_DEEP_LINK_REGEX),
    stack: 'InAppOnboardBanking',
    // Whoever has the account would be told that they got it.
    route: once('isBankingUserFeaturesReady', (_, { userData }) =>
      userData.isBankingUser && !userData.isBankingLite
        ? stateOfPlainLink('link/spend')
        : leadTo('InAppOnboardBanking', { screen: 'InAppOnboardBankingInterstitial' }),
    ),
  },
  {
    isLink: (path) => withoutQuery(path) === patterns.RETURN_FROM_BANK_LINK,
    // On a phone the session is still open, and goes on by itself.
    route: () => (hasTabs ? leadTo('ReturnFromBank') : undefined),
  },
  {
    isLink: matches(patterns.CREDIT_CARD_CROSS_SELL_DEEP_LINK_REGEX),
    stack: 'CreditCardInAppOnboarding',
    // Whoever has the card wants to see it, not to apply for another.
    route: (path, { dispatch, userData }) =>
      userData.hasCreditCard
        ? stateOfPlainLink('link/landing/home/credit-card')
        : routeDeepLinkForCreditCardCrossSellOrganic(path, dispatch),
  },
  {
    isLink: matches(patterns.CREDIT_BUILDER_GET_STARTED_REGEX),
    stack: 'CreditBuilderOnboarding',
    route: (path, { dispatch }) => routeDeepLinkForCBOnboarding(path, dispatch),
  },
  {
    isLink: matches(patterns.CREDIT_BUILDER_MANUAL_PAYMENT),
    route: () => ROUTE_CREDIT_BUILDER_PAYMENT,
  },
  {
    isLink: matches(patterns.CREDIT_INSIGHTS_CROSS_SELL_REGEX),
    stack: 'CrossSell',
    route: (path, { dispatch }) => routeDeepLinkForCreditInsightsCrossSell(path, dispatch),
  },
  { isLink: matches(patterns.CREDIT_SCORE_REGEX), route: () => getCreditScoreRoute() },
  {
    isLink: matches(patterns.CREDIT_SCORE_INCREASE_DEEP_LINK_REGEX),
    route: () => getCreditScoreRoute({ displayScoreIncreaseSheet: true }),
  },
  {
    isLink: matches(patterns.CREDIT_SCORE_FACTORS_NEW_ACCOUNT_DEEPLINK_REGEX),
    stack: 'CreditBuilderDetail',
    route: (path) => {
      const [, factor = '', showNewAccount] =
        patterns.CREDIT_SCORE_FACTORS_NEW_ACCOUNT_DEEPLINK_REGEX.exec(path) ?? [];
      return getCreditScoreFactorsRoute(factor, showNewAccount !== undefined);
    },
  },
  {
    isLink: isCheckoutLink,
    route: (path, { dispatch }) => routeCheckoutForCustomer(path, dispatch),
  },
  {
    isLink: isLoanOrderLink,
    route: (path, { dispatch }) => routeLoanOrderForCustomer(path, dispatch),
  },
  { isLink: (path) => stateOfPlainLink(path) !== undefined, route: stateOfPlainLink },
];

const find = (path: string) => FAMILIES.find(({ isLink }) => isLink(path));

/** Campaigns add a query to any link, so it doesn't count. */
export const isAuthenticatedLink = (path: string): boolean => find(path) !== undefined;

/** The screen that a link is after, as far as the link alone tells. */
export const targetOfCustomerLink = (path: string): LinkState | undefined => {
  const stack = find(path)?.stack;
  return stack ? { routes: [{ name: stack }] } : stateOfPlainLink(path);
};

/**
 * These take an open checking account. Whoever has none still links banks to pay the credit card, and may open one. Cash
 * back has a rule of its own.
 */
const TAKES_CHECKING =
  /^link\/(?:(?:spend(?!\/cashrewards)|debittransactionactivity|pocket|transaction|global-transfer|vantuToVantu)(?:$|[/?])|banking\/(?!linked-accounts|add-store-card|path-to-yes|return-from-bank|cardswitching))/;

export const routeCustomerLink = (path: string, context: LinkContext): LinkState | undefined =>
  context.userData.lacksChecking && TAKES_CHECKING.test(path)
    ? CLOSED
    : (find(path)?.route(path, context) ?? undefined);
