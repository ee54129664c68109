import { forgetLaunchLink, isLaunchLinkUnderWay } from '@/core/links/launchLink';
import { removeLeadingSlash, withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { hasStackScreen, hasToldItsScreens } from '@/core/navigation/hasRoute';
import {
  type SignInStatus,
  selectSignInStatus,
  signInStatusChanged,
} from '@/core/signIn/signInStatusSlice';
import { beginAnew } from '@/core/signIn/unfinishedSignUp';
import { showErrorModal, triggerCloseCashControlSheet } from '@/core/store/slices/appSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isMailedLink } from '@/domain/links/accountLinks';
import {
  cleanDeferredLink,
  NO_STATE_MESSAGE,
  openDeferredLink,
  storeDeferredLink,
} from '@/domain/links/deferredLink';
import type { LinkContext } from '@/domain/links/LinkContext';
import type { LinkRoute } from '@/domain/links/LinkState';
import { isLoanOrderLink } from '@/domain/links/loanOrderLinks';
import { audienceOf, routeLink } from '@/domain/links/routeLink';
import { isCheckoutLink } from '@/domain/links/walletLinks';
import { authScreens } from '../authScreens';
import { openLinkState } from './openLinkState';
import { findRootStack } from './rootStack';
import './strings';

const logger = baseLogger.extend('LINKING');

type Options = {
  /** Read when a link is followed, not before. */
  getContext: () => LinkContext;
  /** Whether the app is about to ask for a finger or face. */
  isBiometricsRequired: () => boolean;
};

/**
 * Opens a link, or throws when it leads nowhere. The customer hears of it when the app lacks the page,
 * and when it can't be shown to somebody who is signed in. What the customer can't get to yet is kept: links
 * into the app until somebody is signed in, links for signing in until that is what the app shows.
 */
export function followPath(path: string, { getContext, isBiometricsRequired }: Options) {
  const { getState, dispatch } = vantuStore.store;
  const status = selectSignInStatus(getState());
  const link = removeLeadingSlash(path);
  // A visit to the shop ends in the wallet, which not every customer has.
  const isForEverybody =
    isLoanOrderLink(link) || (isCheckoutLink(link) && hasStackScreen('Landing', 'WalletTab'));
  const audience =
    isForEverybody && status === 'signedIn' ? 'customer' : audienceOf(path, KNOWN.includes(status));
  if (!audience) {
    logger.info('A link leads nowhere in this app', { path: withoutQuery(path) });
    tell('missingPage');
    throw new Error(NO_STATE_MESSAGE);
  }
  if (audience === 'signedOut' && status === 'signedIn') {
    tell('signedOutLink');
    return;
  }
  const stack = findRootStack(audience === 'customer' ? 'App' : 'Auth');
  if (!stack || (audience === 'customer' && isBiometricsRequired())) {
    storeDeferredLink(path);
    // The device goes on knowing whom to greet at its next start.
    if (audience === 'signedOut' && status === 'passcodeRequired') {
      dispatch(signInStatusChanged('signedOut'));
    }
    throw new Error(NO_STATE_MESSAGE);
  }
  const isMailed = isMailedLink(removeLeadingSlash(path));
  // It works once.
  if (isMailed) forgetLaunchLink();
  const isForSignUpHere = isLaunchLinkUnderWay() || isMailed;
  if (audience === 'signedOut' && !isForSignUpHere) beginAnew();
  const state = routeLink(path, audience, getContext());
  if (!state) throw new Error(NO_STATE_MESSAGE);
  if (state.routes.some(isOnboarding) && !hasToldItsScreens('Onboarding')) {
    storeDeferredLink(path);
    const retry = (link: string) => followPath(link, { getContext, isBiometricsRequired });
    authScreens.Onboarding().then(
      () => openDeferredLink(retry),
      () => {
        logger.warn('The onboarding that a link leads to can’t be loaded');
        cleanDeferredLink();
        tell('unloadedPage');
      },
    );
    throw new Error(NO_STATE_MESSAGE);
  }
  // The menu belongs to the tabs, and would stay over another page of theirs.
  dispatch(triggerCloseCashControlSheet(true));
  const isOpen = openLinkState(state, stack);
  if (state.isOnPhonesOnly) tell('phonePage');
  else if (!isOpen) tell('closedPage');
}

type Reason = 'missingPage' | 'closedPage' | 'phonePage' | 'signedOutLink' | 'unloadedPage';

export const tell = (reason: Reason) =>
  vantuStore.store.dispatch(
    showErrorModal({
      headerText: templateTs1(`${reason}Header`),
      subheaderText: templateTs1(`${reason}Body`),
    }),
  );

/** With these the device knows its owner, who needn't begin with the phone number. */
const KNOWN: SignInStatus[] = ['signedIn', 'locked', 'passcodeRequired'];

/** Products add their own onboardings there, so which ones it has is known once it is loaded. */
const isOnboarding = ({ name }: LinkRoute) => /^(InApp)?Onboarding$/.test(name);
