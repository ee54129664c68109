import {
  PARTNER_QUERY_PARAM_KEY,
  PARTNER_RETURN_URL_QUERY_PARAM_KEY,
  POS_LOAN_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import type { OnboardingRecord } from '@/core/onboarding/OnboardingState';
import { updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { isPosLoanFlow } from '@/core/products/partner';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo } from './LinkState';
import { ONBOARDING_DEEP_LINK_REGEX } from './linkPatterns';
import { parseOnboardingUrlParams } from './onboardingLinkParams';
import { updateStateWithDeepLinkParams } from './updateStateWithDeepLinkParams';

const parse = (path: string) => parseOnboardingUrlParams(path.match(ONBOARDING_DEEP_LINK_REGEX));

/** A shop's link for a loan that it has ordered for its shopper. */
export function isLoanOrderLink(path: string): boolean {
  const { partner, posLoanId } = parse(path);
  return isPosLoanFlow(partner) && posLoanId !== undefined;
}

/** Whoever is signed in already applies within the app. */
export function routeLoanOrderForCustomer(path: string, dispatch: LinkDispatch): LinkState {
  const { partner, productIntent, partnerOnboardingReturnUrl, posLoanId = '' } = parse(path);
  updateStateWithDeepLinkParams(dispatch)({ partner, productIntent, partnerOnboardingReturnUrl });
  dispatch(updatePosLoanId(posLoanId));
  return leadTo('InAppOnboarding', {
    screen: 'OnboardingPosLoanStack',
    params: { screen: 'StartPosLoanApplicationScreen' },
  });
}

/** The link that leads a shopper back to the order, who has signed in on the way to it. */
export function linkToLoanOrder(
  onboarding: Pick<OnboardingRecord, 'partner' | 'posLoanId' | 'partnerOnboardingReturnUrl'>,
): string | undefined {
  const { partner, posLoanId, partnerOnboardingReturnUrl: returnUrl } = onboarding;
  if (!partner || !isPosLoanFlow(partner) || !posLoanId) return undefined;
  const query = new URLSearchParams({
    [PARTNER_QUERY_PARAM_KEY]: partner,
    [POS_LOAN_ID_QUERY_PARAM_KEY]: posLoanId,
    ...(returnUrl && { [PARTNER_RETURN_URL_QUERY_PARAM_KEY]: returnUrl }),
  });
  return `/link/onboarding?${query}`;
}
