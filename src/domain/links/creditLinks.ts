import type { ParamsOf } from '@/core/navigation/Target';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { getScoreFactorRouteName } from '@/domain/creditInsights/scoreFactorRoutes';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, stacked } from './LinkState';
import { parseUtmsFromDeeplinkUrl } from './utms';

/** The second of the two pages that credit has on home. */
const CREDIT_SCORE_TAB = 1;

type ScoreSheets = { displayScoreIncreaseSheet?: boolean; displayTradelineSheet?: boolean };

const creditPage = (params: ParamsOf<'CreditBuilder'>) =>
  leadTo('Landing', { screen: 'HomeTab', params: { screen: 'CreditBuilder', params } });

export const getCreditScoreRoute = ({
  displayScoreIncreaseSheet = false,
  displayTradelineSheet = false,
}: ScoreSheets = {}): LinkState =>
  creditPage({ focusOnTab: CREDIT_SCORE_TAB, displayScoreIncreaseSheet, displayTradelineSheet });

export const getCreditScoreFactorsRoute = (factor: string, showNewAccount = false): LinkState =>
  stacked(
    creditPage({ focusOnTab: CREDIT_SCORE_TAB }),
    leadTo('CreditBuilderDetail', {
      screen: getScoreFactorRouteName(factor),
      params: { showNewAccount },
    }),
  );

export const ROUTE_CREDIT_BUILDER_PAYMENT = creditPage({ displayPaymentSheet: true });

export const ROUTE_CREDIT_BUILDER_ONBOARDING = leadTo('CreditBuilderOnboarding', {
  screen: 'OnboardingCreditBuilderScreen',
  params: { hostScreen: 'HomeTab' },
});

export function routeDeepLinkForCBOnboarding(path: string, dispatch: LinkDispatch): LinkState {
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  return ROUTE_CREDIT_BUILDER_ONBOARDING;
}

/** For customers of another product. */
export function routeDeepLinkForCreditInsightsCrossSell(
  path: string,
  dispatch: LinkDispatch,
): LinkState {
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  return leadTo('CrossSell', { screen: 'ActivateCreditInsights' });
}
