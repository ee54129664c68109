import { withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { hasToldItsScreens } from '@/core/navigation/hasRoute';
import { selectSignInStatus, signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NO_STATE_MESSAGE, openDeferredLink, storeDeferredLink } from '@/domain/links/deferredLink';
import type { LinkContext } from '@/domain/links/LinkContext';
import type { LinkRoute } from '@/domain/links/LinkState';
import { audienceOf, routeLink } from '@/domain/links/routeLink';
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
 * Opens a link, or throws when it leads nowhere. What the customer can't get to yet is kept: links
 * into the app until somebody is signed in, links for signing in until that is what the app shows.
 */
export function followPath(path: string, { getContext, isBiometricsRequired }: Options) {
  const { getState, dispatch } = vantuStore.store;
  const status = selectSignInStatus(getState());
  const audience = audienceOf(path, status === 'signedIn');
  if (!audience) {
    logger.info('A link leads nowhere in this app', { path: withoutQuery(path) });
    throw new Error(NO_STATE_MESSAGE);
  }
  if (audience === 'signedOut' && status === 'signedIn') {
    dispatch(
      showErrorModal({
        headerText: templateTs1('signedOutLinkHeader'),
        subheaderText: templateTs1('signedOutLinkBody'),
      }),
    );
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
  const state = routeLink(path, audience, getContext());
  if (!state) throw new Error(NO_STATE_MESSAGE);
  if (state.routes.some(isOnboarding) && !hasToldItsScreens('Onboarding')) {
    storeDeferredLink(path);
    const retry = (link: string) => followPath(link, { getContext, isBiometricsRequired });
    authScreens.Onboarding().then(
      () => openDeferredLink(retry),
      () => logger.warn('A link waits for the onboarding, which can’t be loaded'),
    );
    throw new Error(NO_STATE_MESSAGE);
  }
  openLinkState(state, stack);
}

/** Products add their own onboardings there, so which ones it has is known once it is loaded. */
const isOnboarding = ({ name }: LinkRoute) => name === 'Onboarding';
