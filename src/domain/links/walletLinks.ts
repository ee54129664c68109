/*
 * Routes links for the wallet, its checkout and the credit score: reads the query, notes in the
 * store what the next screens need, and returns the navigation state. Both checkout versions share
 * `noteCheckout` but differ in how they read the link and in what they demand of it. Campaign
 * values are noted before the checks for a code, so they count even when the link ends at
 * `WELCOME`. Customers who are signed in take a way of their own, which claims the visit at once
 * instead of noting it for an onboarding.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { updateTamloEntryPoint, updateTamloV2EntryPoint } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { setAppMode } from '@/core/store/slices/appSlice';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';
import { updateCreditScoreOnboardingCREWLINEData } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { claimVisit } from '@/domain/onboarding/wallet/claimVisit';
import {
  clearEcomState,
  updateTamloEcomCREWLINECrossSellMode,
  updateTamloEcomManageMode,
  updateTamloWalletAuthCode,
  updateTamloWalletCREWLINEData,
  updateTamloWalletLatestDealAuthCode,
} from '@/domain/wallet/tamloSlice';
import { isWeb } from '@/platform/os';
import type { LinkDispatch } from './LinkContext';
import { type LinkState, leadTo, stacked, WELCOME } from './LinkState';
import {
  CREDIT_INSIGHTS_CS_DEEP_LINK_REGEX,
  TAMLO_DEEP_LINK_REGEX,
  TAMLO_LATEST_DEAL_DEEP_LINK_REGEX,
  TAMLO_MANAGE_DEEP_LINK_REGEX,
  TAMLO_V2_DEEP_LINK_REGEX,
  TAMLO_V2_MANAGE_DEEP_LINK_REGEX,
} from './linkPatterns';
import { parseEcommUrlParams } from './onboardingLinkParams';
import { updateStateWithDeepLinkParams } from './updateStateWithDeepLinkParams';
import { parseUtmsFromDeeplinkUrl, queryOf } from './utms';

const logger = baseLogger.extend('LINKING');

/** Signing up for the wallet, or looking after one. */
type Mode = 'signUp' | 'manage';

type Checkout = { code?: string; source?: string; crewlineData?: string; mode: Mode };

/**
 * Relies on a group named `query` in the pattern. Without a match or a group the query is empty
 * and every read gives undefined, as does an empty value such as `code=`.
 */
const readQueryGroup = (path: string, pattern: RegExp) => {
  const query = new URLSearchParams(pattern.exec(path)?.groups?.query);
  return (name: string) => query.get(name) || undefined;
};

const addUtmsOf = (path: string, dispatch: LinkDispatch): Utms => {
  // `source` stands in where `utm_source` is missing or empty: `?source=a` gives `a`, while
  // `?utm_source=b&source=a` gives `b`.
  const utms = parseUtmsFromDeeplinkUrl({ path, alternativeParams: { utm_source: 'source' } });
  dispatch(addUTMS(utms));
  return utms;
};

const CHECKOUT_LINKS = [
  TAMLO_DEEP_LINK_REGEX,
  TAMLO_MANAGE_DEEP_LINK_REGEX,
  TAMLO_V2_DEEP_LINK_REGEX,
  TAMLO_V2_MANAGE_DEEP_LINK_REGEX,
];

export const isCheckoutLink = (path: string): boolean =>
  CHECKOUT_LINKS.some((pattern) => pattern.test(path));

/** Whoever is signed in already gets the visit at once, and finds their cards. */
export function routeCheckoutForCustomer(path: string, dispatch: LinkDispatch): LinkState {
  // Reads everything behind the question mark instead of a pattern's group, so it needn't know
  // which of the checkout patterns the link matched.
  const query = queryOf(path);
  addUtmsOf(path, dispatch);
  // Not awaited: the wallet tab opens while the visit is still being claimed.
  void claimVisit(dispatch, { code: query.get('code'), crewlineData: query.get('crewlineData') });
  return leadTo('Landing', { screen: 'WalletTab' });
}

/** For shoppers whom the partner's checkout hands over. */
export function routeDeepLinkForWalletEcom(
  path: string,
  dispatch: LinkDispatch,
  mode: Mode,
  hasLanding: boolean,
): LinkState {
  const pattern = mode === 'manage' ? TAMLO_MANAGE_DEEP_LINK_REGEX : TAMLO_DEEP_LINK_REGEX;
  const read = readQueryGroup(path, pattern);
  const code = read('code');
  const crewlineData = read('crewlineData');
  logTransaction(read('transaction_id'));
  const { utm_source: source } = addUtmsOf(path, dispatch);
  // Either one is enough here: `link/wallet/checkout?crewlineData=d` goes on without a code. The
  // second version below doesn't accept that.
  if (!code && !crewlineData) {
    logger.error(
      'Attempted to route to Vantu Pay, but no authcode/token was provided. Routing user to Welcome screen.',
    );
    return WELCOME;
  }
  noteCheckout(dispatch, { code, source, crewlineData, mode });
  return leadTo('Onboarding', {
    screen: 'OnboardingWalletStack',
    params: {
      screen: hasLanding
        ? 'WalletEcomOnboardingLandingScreen'
        : 'WalletOnboardingStartPhonePasswordlessScreen',
    },
  });
}

/** The same for the second version of the checkout, which always brings a code. */
export function routeDeepLinkForWalletEcomV2(
  path: string,
  dispatch: LinkDispatch,
  mode: Mode,
  launchUtms: Utms,
): LinkState {
  const pattern = mode === 'manage' ? TAMLO_V2_MANAGE_DEEP_LINK_REGEX : TAMLO_V2_DEEP_LINK_REGEX;
  const match = path.match(pattern);
  const { code, source, transactionId, crewlineData } = parseEcommUrlParams(match);
  // Builds for customers are launched with none.
  const hasLaunchUtms = Object.values(launchUtms).some(Boolean);
  // Launch values replace those of the link as a whole; the two aren't merged. An object whose
  // values are all empty counts as none. Unlike in the first version, `source` doesn't stand in
  // for `utm_source`.
  if (match) dispatch(addUTMS(hasLaunchUtms ? launchUtms : parseUtmsFromDeeplinkUrl({ path })));
  logTransaction(transactionId);
  // Crewline data alone don't count: `link/wallet/v2/checkout?crewlineData=d` ends at the welcome
  // screen.
  if (!code) {
    logger.error(
      'Attempted to route to Vantu Pay, but no authcode was provided. Routing user to Welcome screen.',
    );
    return WELCOME;
  }
  noteCheckout(dispatch, { code, source, crewlineData, mode });
  return leadTo('Onboarding', {
    screen: 'OnboardingWalletStack',
    params: { screen: 'WalletEcomOnboardingLandingScreen' },
  });
}

/**
 * Called ahead of the check for a code, so a handover that fails can still be found by its
 * transaction.
 */
function logTransaction(id?: string) {
  if (!id) return;
  logger.info(`Routing to Vantu Pay from deep link from Grovane with transaction_id: ${id}`, {
    grovane_transaction_id: id,
  });
}

function noteCheckout(dispatch: LinkDispatch, { code, source, crewlineData, mode }: Checkout) {
  // Comes before the other updates so that the reset can't undo what they write to the same slice.
  dispatch(clearEcomState());
  updateStateWithDeepLinkParams(dispatch)({
    productIntent: PRODUCT_TYPES.TAMLO,
    tamloOnboardingAuthCode: code,
    tamloOnboardingSource: source,
  });
  dispatch(updateTamloWalletAuthCode(code));
  // The cross-sell mode is switched on only together with the data it goes with.
  if (crewlineData) {
    dispatch(updateTamloWalletCREWLINEData(crewlineData));
    dispatch(updateTamloEcomCREWLINECrossSellMode(true));
  }
  // Dispatched for both modes, so signing up after a `manage` link writes false instead of leaving
  // true behind.
  dispatch(updateTamloEcomManageMode(mode === 'manage'));
  dispatch(updateTamloEntryPoint('ecom'));
  // On a phone the shopper stays in the app afterwards.
  if (isWeb()) dispatch(setAppMode('walletLite'));
}

/**
 * Unlike the checkouts, this lays the onboarding on top of the welcome screen. `startsWithName`
 * opens it at the name; otherwise it begins with the phone number, and that screen is also given
 * the product as a param.
 */
export function routeDeepLinkForWalletOnboarding(
  dispatch: LinkDispatch,
  startsWithName: boolean,
): LinkState {
  const productIntent = PRODUCT_TYPES.TAMLO;
  updateStateWithDeepLinkParams(dispatch)({ productIntent });
  dispatch(updateTamloEntryPoint('organic'));
  return stacked(
    WELCOME,
    startsWithName
      ? leadTo('Onboarding', {
          screen: 'OnboardingWalletStack',
          params: { screen: 'WalletOrganicOnboardingFirstLastNameScreen' },
        })
      : leadTo('Onboarding', {
          screen: 'StartPhonePasswordlessOnboardingScreen',
          params: { productIntent },
        }),
  );
}

/**
 * Sets both entry points, its own here and the first version's in the call. It fixes
 * `startsWithName` to false, so it depends on no flag and needn't wait for any.
 */
export function routeDeepLinkForWalletOnboardingV2(dispatch: LinkDispatch): LinkState {
  dispatch(updateTamloV2EntryPoint('organic'));
  return routeDeepLinkForWalletOnboarding(dispatch, false);
}

export function routeDeepLinkForTamloLatestDeal(path: string, dispatch: LinkDispatch): LinkState {
  const match = path.match(TAMLO_LATEST_DEAL_DEEP_LINK_REGEX);
  if (!match) return WELCOME;
  // No code is demanded: `link/wallet/latest-deal` by itself still opens the offer.
  dispatch(updateTamloWalletLatestDealAuthCode(parseEcommUrlParams(match).code));
  return leadTo('WalletLatestOffer');
}

/** For employees of a partner who want to see their credit score. */
export function routeDeepLinkForCreditScoreOnboarding(
  path: string,
  dispatch: LinkDispatch,
): LinkState {
  const read = readQueryGroup(path, CREDIT_INSIGHTS_CS_DEEP_LINK_REGEX);
  const crewlineData = read('crewlineData');
  addUtmsOf(path, dispatch);
  // The code only decides whether the link may go on and isn't noted here, whereas the crewline
  // data are. So `?code=x&phoneNumber=5550100` opens the setup screen with just the number filled
  // in.
  if (!read('code') && !crewlineData) {
    logger.error('Attempted to route to the credit score, but neither code nor data was provided.');
    return WELCOME;
  }
  updateStateWithDeepLinkParams(dispatch)({ productIntent: PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS });
  if (crewlineData) dispatch(updateCreditScoreOnboardingCREWLINEData(crewlineData));
  return leadTo('Onboarding', {
    screen: 'CreditScoreOnboarding',
    params: {
      screen: 'CreditScoreOnboardingCREWLINESetupScreen',
      params: { prefilledPhoneNumber: read('phoneNumber') },
    },
  });
}
