/*
 * Starts onboarding from a link, with a partner, without one or through a friend's referral. The
 * values of the query go to the store first, and the screens are chosen after that. Loan links may
 * also take up a loan that was noted at the till instead of one named in the link. The second loan
 * flow ends by switching the app's mode rather than by opening a screen, and referrals have a
 * route and a check of their own.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import {
  updatePosLoanId,
  updatePosLoanLoanAmount,
  updateShopperContext,
} from '@/core/onboarding/onboardingSlice';
import {
  isPosLoanFlow,
  isPosLoanFlowV2,
  isPosLoanInStoreFlow,
  isPosLoanInStoreFlowV2,
  Partner,
} from '@/core/products/partner';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { setAppMode } from '@/core/store/slices/appSlice';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { inAppLoanAtTill, loanAtTill } from '@/domain/posLoan/loansInTab';
import { readTakenLoan } from '@/domain/posLoan/loanTaking';
import { beginPosLoan } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { DeepLinkFlags, LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, stacked, WELCOME } from './LinkState';
import {
  ONBOARDING_DEEP_LINK_REGEX,
  WEB_ONLY_ONBOARDING_DEEP_LINK_REGEX,
  WEB_ONLY_REFER_A_FRIEND_DEEP_LINK_REGEX,
} from './linkPatterns';
import { parseOnboardingUrlParams, parseReferAFriendUrlParams } from './onboardingLinkParams';
import {
  shouldUpdateReferralDetails,
  updateStateWithDeepLinkParams,
} from './updateStateWithDeepLinkParams';
import { parseUtmsFromDeeplinkUrl } from './utms';

const logger = baseLogger.extend('LINKING');

/** Begins the onboarding that a link describes, with all that it brings along. */
export function routeDeepLinkForOnboarding(
  path: string,
  dispatch: LinkDispatch,
  flags: DeepLinkFlags,
): LinkState {
  // The second pattern is tried when the first finds nothing. If neither fits, the parser gets
  // null and the link goes on as onboarding without a partner or product, not as an error.
  const link = parseOnboardingUrlParams(
    path.match(ONBOARDING_DEEP_LINK_REGEX) ?? path.match(WEB_ONLY_ONBOARDING_DEEP_LINK_REGEX),
  );
  const { partner, productIntent, incomingPhoneNumber } = link;
  // Stands before every branch below, so whichever way the link ends, these values have been
  // dispatched.
  updateStateWithDeepLinkParams(dispatch)({
    partner,
    productIntent,
    incomingPhoneNumber,
    incomingProductIntentForAnalytics: productIntent ?? null,
    partnerChannel: link.partnerChannel,
    consentId: link.consentId,
    applicationLeadId: link.applicationLeadId,
    partnerOnboardingReturnUrl: link.partnerOnboardingReturnUrl,
    partnerAppVersion: link.partnerAppVersion,
    grovaneAppVersion: link.grovaneAppVersion,
    shareProfile: link.shareProfile,
    transactionId: link.transactionId,
    posLoanOnboardingAuthCode: link.auth_code,
  });
  // The parser sets partnerContext for GROVANE_SHOPPER alone. With other links this dispatch is
  // left out.
  if (link.partnerContext) dispatch(updateShopperContext(link.partnerContext));
  const isAtTill = isPosLoanInStoreFlow(partner);
  // An id in the link wins over the noted one, which is read for in-store partners alone, so a
  // link from elsewhere can't pick up a loan from the till. beginLoan does the same for the second
  // flow, from loanAtTill.
  const posLoanId = link.posLoanId ?? (isAtTill ? inAppLoanAtTill.read() : undefined);
  // Whoever comes for another loan, or for none yet, doesn't go on with the one before.
  if (isPosLoanFlow(partner)) dispatch(updatePosLoanId(posLoanId ?? ''));
  // Has to come before the returns below, or the links that end there would lose their campaign
  // data.
  dispatch(addUTMS(parseUtmsFromDeeplinkUrl({ path })));
  // The channel goes before the partner: once it belongs to the second flow, none of the partner
  // screens below is reached.
  if (isPosLoanFlowV2(link.partnerChannel)) return beginLoan(link, dispatch);
  if (isAtTill) {
    // The amount is asked for when the link names neither an amount nor a loan and none was noted
    // at the till. A link with an amount of 250 and no loan skips that screen and goes on to the
    // partner's onboarding.
    if (!link.loanAmount && !posLoanId) return LOAN_AT_TILL;
    dispatch(updatePosLoanLoanAmount(link.loanAmount ?? ''));
  }
  // While the flag is off, this partner gets the same first screen as the others.
  if (partner === Partner.GROVANE_SHOPPER && flags.getGrovaneShopperV2Enabled()) {
    return stacked(WELCOME, leadTo('Onboarding', { screen: 'GrovaneShopper' }));
  }
  // The front door and onboarding flags count just for links without a partner.
  return partner
    ? partnerOnboarding(partner, productIntent, incomingPhoneNumber)
    : getRoutesForNonPartnerOnboardingDeepLink({
        productIntent,
        frontDoorEnabled: flags.getFrontDoorEnabled(),
        onboardingV2Enabled: flags.getOnboardingV2Enabled(),
        incomingPhoneNumber,
      });
}

/** The application takes the app's place, so that no page of the app's own opens. */
function beginLoan(
  link: ReturnType<typeof parseOnboardingUrlParams>,
  dispatch: LinkDispatch,
): LinkState {
  // Settled before the dispatch because two fields need it: posLoanId itself and the loan that
  // readTakenLoan looks up by it.
  const posLoanId =
    link.posLoanId ?? (isPosLoanInStoreFlowV2(link.partnerChannel) ? loanAtTill.read() : undefined);
  dispatch(
    beginPosLoan({
      posLoanId,
      taken: readTakenLoan(posLoanId),
      loanAmount: link.loanAmount,
      shopperContext: link.payLaterShopperContext,
    }),
  );
  // The mode changes after the loan is in the store, so that the application which takes over
  // finds it there. The WELCOME below is there because the caller expects a state.
  dispatch(setAppMode('posLoanOnboardingV2'));
  return WELCOME;
}

/** Shoppers say how much they need before they sign in. */
const LOAN_AT_TILL = stacked(
  WELCOME,
  leadTo('Onboarding', {
    screen: 'OnboardingPosLoanStack',
    params: { screen: 'PosLoanInStoreLoanAmountScreen' },
  }),
);

/**
 * Partner, product and phone number go to the screen as params, in addition to what
 * routeDeepLinkForOnboarding put in the store.
 */
const partnerOnboarding = (partner: Partner, productIntent?: ProductType, phoneNumber?: string) =>
  stacked(
    WELCOME,
    leadTo('Onboarding', {
      screen: 'StartPhonePasswordlessOnboardingScreen',
      params: { phoneNumber, partner, productIntent },
    }),
  );

type OwnOnboarding = {
  productIntent?: ProductType;
  frontDoorEnabled: boolean;
  onboardingV2Enabled: boolean;
  /**
   * Used while onboardingV2Enabled is off. startOfProduct doesn't read it.
   */
  incomingPhoneNumber?: string;
};

/**
 * Without onboardingV2Enabled each product starts at the phone screen, and neither productIntent
 * nor the front door flag has a say.
 */
export const getRoutesForNonPartnerOnboardingDeepLink = (link: OwnOnboarding): LinkState =>
  stacked(
    WELCOME,
    link.onboardingV2Enabled
      ? startOfProduct(link)
      : leadTo('Onboarding', {
          screen: 'StartPhonePasswordlessOnboardingScreen',
          params: { phoneNumber: link.incomingPhoneNumber },
        }),
  );

/**
 * TAMLO and VANTU_CREDIT_INSIGHTS have first screens of their own, whatever the front door flag
 * says. Otherwise, with the flag on, a link without a product gets the front door, while
 * VANTU_BANKING skips it and starts at the name. With the flag off, both start at the name. A
 * product type added later falls under the default until it gets a case.
 */
function startOfProduct({ productIntent, frontDoorEnabled }: OwnOnboarding): LinkState {
  switch (productIntent) {
    case PRODUCT_TYPES.TAMLO:
      return leadTo('Onboarding', {
        screen: 'OnboardingWalletStack',
        params: { screen: 'WalletOrganicOnboardingFirstLastNameScreen' },
      });
    case PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS:
      return leadTo('Onboarding', { screen: 'CreditScoreOnboarding' });
    default:
      return frontDoorEnabled && productIntent !== PRODUCT_TYPES.VANTU_BANKING
        ? leadTo('Onboarding', { screen: 'OnboardingFrontDoorV2Screen' })
        : leadTo('Onboarding', {
            screen: 'OnboardBanking',
            params: { screen: 'OnboardBankingName' },
          });
  }
}

/** For whoever was referred by a friend. */
export function routeDeepLinkForRAF(path: string, dispatch: LinkDispatch): LinkState {
  // A failed match needs no check of its own: the parser then gives three undefined values, which
  // shouldUpdateReferralDetails judges like any others.
  const match = path.match(WEB_ONLY_REFER_A_FRIEND_DEEP_LINK_REGEX);
  const referral = parseReferAFriendUrlParams(match);
  // Checked before anything is dispatched, so a referral that is turned down leaves the store as
  // it was.
  if (!shouldUpdateReferralDetails(referral)) {
    logger.error(
      'Required query params missing or invalid for RAF deep-link, routing to Welcome screen as fallback',
      { team_tag: 'CORE_APP', path },
    );
    return WELCOME;
  }
  const { productIntent, referralCode, campaignId } = referral;
  logger.info('Updating onboarding state for RAF landing screen', {
    team_tag: 'CORE_APP',
    meta: { product_intent: productIntent, referrer_campaign_id: campaignId },
  });
  // The same three values go to the store and to the screen, where productIntent is called
  // product. Unlike the onboarding route, this one stores no UTMs.
  updateStateWithDeepLinkParams(dispatch)({ productIntent, referralCode, campaignId });
  return leadTo('ReferAFriendWebMarketing', { campaignId, product: productIntent, referralCode });
}
