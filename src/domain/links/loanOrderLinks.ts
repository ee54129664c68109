import {
  LOAN_AMOUNT_QUERY_PARAM_KEY,
  PARTNER_QUERY_PARAM_KEY,
  PARTNER_RETURN_URL_QUERY_PARAM_KEY,
  POS_LOAN_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import type { OnboardingRecord } from '@/core/onboarding/OnboardingState';
import { updatePosLoanId, updatePosLoanLoanAmount } from '@/core/onboarding/onboardingSlice';
import {
  isPosLoanFlow,
  isPosLoanInStoreFlow,
  isPosLoanPrequalFlow,
  type Partner,
} from '@/core/products/partner';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo } from './LinkState';
import { ONBOARDING_DEEP_LINK_REGEX } from './linkPatterns';
import { parseOnboardingUrlParams } from './onboardingLinkParams';
import { updateStateWithDeepLinkParams } from './updateStateWithDeepLinkParams';

const parse = (path: string) => parseOnboardingUrlParams(path.match(ONBOARDING_DEEP_LINK_REGEX));

/** Online the shop orders the loan, with what is bought. */
const isOrderedByShopper = (partner?: Partner) =>
  isPosLoanInStoreFlow(partner) || isPosLoanPrequalFlow(partner);

/** A shop's link for a loan that it has ordered for its shopper, or that they order themselves. */
export function isLoanOrderLink(path: string): boolean {
  const { partner, posLoanId } = parse(path);
  return isPosLoanFlow(partner) && (posLoanId !== undefined || isOrderedByShopper(partner));
}

/** Whoever is signed in already applies within the app. */
export function routeLoanOrderForCustomer(path: string, dispatch: LinkDispatch): LinkState {
  const {
    partner,
    productIntent,
    partnerOnboardingReturnUrl,
    posLoanId = '',
    loanAmount = '',
  } = parse(path);
  updateStateWithDeepLinkParams(dispatch)({ partner, productIntent, partnerOnboardingReturnUrl });
  dispatch(updatePosLoanId(posLoanId));
  dispatch(updatePosLoanLoanAmount(loanAmount));
  return leadTo('InAppOnboarding', {
    screen: 'OnboardingPosLoanStack',
    params: { screen: 'StartPosLoanApplicationScreen' },
  });
}

/** The link that leads a shopper back to the order, who has signed in on the way to it. */
export function linkToLoanOrder(onboarding: OnboardingRecord): string | undefined {
  const { partner, posLoanId, partnerOnboardingReturnUrl: returnUrl } = onboarding;
  const loanAmount = isPosLoanInStoreFlow(partner) && onboarding.posLoanLoanAmount;
  const hasOrder = posLoanId || loanAmount || isPosLoanPrequalFlow(partner);
  if (!partner || !isPosLoanFlow(partner) || !hasOrder) return undefined;
  const query = new URLSearchParams({
    [PARTNER_QUERY_PARAM_KEY]: partner,
    ...(posLoanId && { [POS_LOAN_ID_QUERY_PARAM_KEY]: posLoanId }),
    ...(loanAmount && { [LOAN_AMOUNT_QUERY_PARAM_KEY]: loanAmount }),
    ...(returnUrl && { [PARTNER_RETURN_URL_QUERY_PARAM_KEY]: returnUrl }),
  });
  return `/link/onboarding?${query}`;
}
