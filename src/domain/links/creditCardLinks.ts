import type { ParamsOf } from '@/core/navigation/Target';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import {
  updateCreditCardApplicationFlow,
  updateEntryPoint,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import { CREDIT_CARD_APPLICATION_FLOWS } from '@/domain/creditCard/application/endpoints';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, stacked, WELCOME } from './LinkState';
import {
  CREDIT_CARD_CROSS_SELL_DEEP_LINK_REGEX,
  CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX,
  WEB_ONLY_CREDIT_CARD_ECOM_ONBOARDING_DEEP_LINK_REGEX,
  WEB_ONLY_CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX,
} from './linkPatterns';
import { parseCreditCardOnboardingUrlParams } from './onboardingLinkParams';
import { updateStateWithDeepLinkParams } from './updateStateWithDeepLinkParams';
import { parseUtmsFromDeeplinkUrl } from './utms';

const flowOf = (text?: string) => CREDIT_CARD_APPLICATION_FLOWS.find((flow) => flow === text);

type Onboarding = Extract<ParamsOf<'Onboarding'>, { screen: 'CreditCardOnboarding' }>['params'];

const onboarding = (params: Onboarding) =>
  stacked(WELCOME, leadTo('Onboarding', { screen: 'CreditCardOnboarding', params }));

/** For whoever comes from the card's own advertisements. */
export function routeDeepLinkForCreditCardOnboardingOrganic(
  path: string,
  isWebOnly: boolean,
  dispatch: LinkDispatch,
): LinkState | undefined {
  const match = path.match(
    isWebOnly
      ? WEB_ONLY_CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX
      : CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX,
  );
  if (!match) return undefined;
  const link = parseCreditCardOnboardingUrlParams(match);
  const creditCardApplicationFlow = flowOf(link.creditCardApplicationFlow);
  updateStateWithDeepLinkParams(dispatch)({
    productIntent: PRODUCT_TYPES.VANTU_CREDIT_CARD,
    creditCardApplicationFlow,
    partner: Partner.VANTU,
  });
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  if (!creditCardApplicationFlow || creditCardApplicationFlow === 'PRE_QUALIFICATION') {
    return onboarding({ screen: 'CreditCardOnboardingInterstitialScreen' });
  }
  return onboarding({
    screen: 'CreditCardOrganicOnboardingLandingScreen',
    params: {
      creditCardApplicationFlow,
      creditCardQuickscreenUserId: link.creditCardQuickscreenUserId,
      creditCardQuickscreenSig: link.creditCardQuickscreenSig,
    },
  });
}

/** For shoppers whom the retail partner's checkout hands over. */
export function routeDeepLinkForCreditCardOnboardingEcom(
  path: string,
  dispatch: LinkDispatch,
): LinkState | undefined {
  const match = path.match(WEB_ONLY_CREDIT_CARD_ECOM_ONBOARDING_DEEP_LINK_REGEX);
  if (!match) return undefined;
  const link = parseCreditCardOnboardingUrlParams(match);
  const creditCardApplicationFlow = flowOf(link.creditCardApplicationFlow);
  updateStateWithDeepLinkParams(dispatch)({
    productIntent: PRODUCT_TYPES.VANTU_CREDIT_CARD,
    creditCardApplicationFlow,
    partner: Partner.GROVANE_CREDIT_CARD,
  });
  dispatch(updateEntryPoint('ecom'));
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  return onboarding({
    screen: 'CreditCardOrganicOnboardingLandingScreen',
    params: {
      grvCode: link.creditCardGRVCode,
      grvTransactionId: link.creditCardGRVTransactionId,
      partner: link.creditCardPartner,
      creditCardApplicationFlow,
      creditCardQuickscreenUserId: link.creditCardQuickscreenUserId,
      creditCardQuickscreenSig: link.creditCardQuickscreenSig,
    },
  });
}

/** For customers who are signed in. */
export function routeDeepLinkForCreditCardCrossSellOrganic(
  path: string,
  dispatch: LinkDispatch,
): LinkState | undefined {
  const match = path.match(CREDIT_CARD_CROSS_SELL_DEEP_LINK_REGEX);
  if (!match) return undefined;
  const link = parseCreditCardOnboardingUrlParams(match);
  const creditCardApplicationFlow = flowOf(link.creditCardApplicationFlow) ?? 'PRE_QUALIFICATION';
  dispatch(updateCreditCardApplicationFlow(creditCardApplicationFlow));
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  if (creditCardApplicationFlow === 'QUICK_SCREEN') {
    return leadTo('CreditCardInAppOnboarding', { screen: 'CreditCardInAppOnboardingFOOCScreen' });
  }
  return leadTo('CreditCardInAppOnboarding', {
    screen: 'CreditCardInAppOnboardingInterstitialScreen',
    params:
      creditCardApplicationFlow === 'DIRECT_APPLY' ? { creditCardApplicationFlow } : undefined,
  });
}
