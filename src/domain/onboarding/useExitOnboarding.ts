import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { openUrlInBrowser, openUrlWithTarget } from 'vantu-ui/browser/openUrlInBrowser';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { isPartnerPage } from '@/core/links/partnerPages';
import { isWebview, sendEvent } from '@/core/links/sendEvent';
import { baseLogger } from '@/core/logger/baseLogger';
import { HOME_LANDING, type LandingNavigation, landOn } from '@/core/navigation/landOn';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import type { DDACrossSellEntryPoint } from '@/core/onboarding/OnboardingState';
import {
  selectApplicationStatus,
  selectDDACrossSellEntryPoint,
  selectPartnerReturnUrl,
  selectTamloEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import {
  clearOnboardingState,
  onCrossSellExitStateCleanup,
} from '@/core/onboarding/onboardingSlice';
import {
  isPosLoanFlow,
  isPosLoanInStoreFlow,
  isPosLoanPrequalFlow,
  type Partner,
} from '@/core/products/partner';
import { clearSession } from '@/core/session/heldSession';
import { signOut } from '@/core/signIn/leaveSession';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectIsWalletLiteMode } from '@/core/store/slices/appSelectors';
import { isIframe } from '@/platform/os';
import { useLeavePartner } from './useLeavePartner';

const logger = baseLogger.extend('EXIT');
const selectIsWalletLite = selectIsWalletLiteMode();

type ExitDetails = {
  /** Reported in place of what the application says. */
  manualStatus?: string;
  /** Opened instead of the welcome screen where the app is a guest. */
  exitUrl?: string;
  termLength?: number;
  monthlyInstallmentAmount?: number;
};

type Options = ExitDetails & { partner?: Partner; loanType?: string };

/** What the dialog says that asks whether to leave. */
export type ExitSpeedbumpParams = {
  product?: string;
  header?: string;
  subheader?: string;
  originatingSource?: string;
};

/**
 * The way out of every onboarding. Whoever began it signed in stays so, and goes back to the app;
 * everybody else starts anew at the welcome screen, or at the partner's who sent them.
 */
export function useExitOnboarding({ partner, exitUrl, loanType }: Options = {}) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const getTamloEntryPoint = useLazySelector(selectTamloEntryPoint);
  const getCrossSellEntryPoint = useLazySelector(selectDDACrossSellEntryPoint);
  const getPartnerReturnUrl = useLazySelector(selectPartnerReturnUrl);
  const getStatus = useLazySelector(selectApplicationStatus);
  const getSignInStatus = useLazySelector(selectSignInStatus);
  const getIsGuest = useLazySelector(selectIsWalletLite);
  const leavePartner = useLeavePartner();
  const keptExitUrl = useRef(exitUrl);
  const keptStatus = useRef<ApplicationStatus>(undefined);

  const exitOnboarding = (details: ExitDetails = {}) => {
    keptExitUrl.current = details.exitUrl || keptExitUrl.current;
    // Where a partner's page leaves the app in its place, the button can be pressed again.
    if (isIframe()) keptStatus.current = getStatus() ?? keptStatus.current;
    // All that is asked below, before it is forgotten.
    const status =
      details.manualStatus ?? mapApplicationStatusToExitEvent(keptStatus.current ?? getStatus());
    const entryPoint = getCrossSellEntryPoint();
    const isCrossSell = entryPoint !== undefined;
    const isInCheckout = getTamloEntryPoint() === 'ecom';
    const returnUrl = getPartnerReturnUrl();
    const isPosLoan = isPosLoanFlow(partner);
    // In a partner's page nobody stays so.
    const isGuest = getIsGuest() || isIframe();
    const staysSignedIn = isCrossSell || (getSignInStatus() === 'signedIn' && !isGuest);

    if (!staysSignedIn) void clearSession();
    if (!isCrossSell) dispatch(clearOnboardingState());

    if (isCrossSell && isInCheckout) {
      void track('ExitOnboarding', { ApplicationStatus: status });
      logger.info('Exiting cross sell within ecom');
      exitFromCrossSellEcom(navigation);
      onCrossSellExitStateCleanup();
      return;
    }

    if (isInCheckout && !staysSignedIn) {
      leavePartner('CUSTOMER_CANCELLED');
    } else if (isPosLoan) {
      if (!isPosLoanPrequalFlow(partner)) {
        const { termLength, monthlyInstallmentAmount } = details;
        sendEvent({ type: status, paymentMethodId: '', termLength, monthlyInstallmentAmount });
      }
      if (!staysSignedIn) void signOut();
    } else {
      sendEvent({ type: isInCheckout ? 'CUSTOMER_CANCELLED' : status });
    }
    void track('ExitOnboarding', {
      ApplicationStatus: status,
      ...(isPosLoan && { ProductArea: `loan-${loanType ?? loanTypeOf(partner)}` }),
    });

    if (isIframe() || isWebview()) {
      const partnerPage = keptExitUrl.current;
      const isKnown = partnerPage !== undefined && isPartnerPage(partnerPage);
      if (isKnown) openUrlInBrowser(partnerPage);
      // The page around the app acts on what it was told.
      if (isKnown || isIframe()) return;
    }
    if (isCrossSell) {
      logger.info('Exiting cross sell');
      exitFromCrossSell(navigation, entryPoint);
    } else if (returnUrl && isPartnerPage(returnUrl)) {
      logger.info('Exiting partner with return url', { partner });
      openUrlWithTarget(returnUrl, '_self');
    } else if (staysSignedIn) {
      landOn(navigation, HOME_LANDING);
    } else {
      logger.info('Exiting application');
      popStackAndReturnToWelcomePage(navigation);
    }
  };

  const showOnboardingExitSpeedbump = (params?: ExitSpeedbumpParams) =>
    navigation.dispatch(StackActions.push('ExitSpeedbumpModal', params));

  return { exitOnboarding, showOnboardingExitSpeedbump };
}

/** How an application ended, in the words that partners' pages know. */
export function mapApplicationStatusToExitEvent(status?: ApplicationStatus) {
  if (status === ApplicationStatus.Approved) return 'APPROVED';
  if (status === ApplicationStatus.Denied) return 'DENIED';
  return 'INCOMPLETE';
}

const loanTypeOf = (partner?: Partner) => {
  if (isPosLoanInStoreFlow(partner)) return 'instore';
  return isPosLoanPrequalFlow(partner) ? 'prequal' : 'ecomm';
};

const DISCOVER = {
  name: 'Landing',
  params: { screen: 'VantuUpsTab', params: { screen: 'Discover' } },
};
const CHECKOUT = { name: 'WalletEcom', params: { screen: 'WalletEcomScreen' } };

const FROM_DISCOVER = [
  'DISCOVER_TAB_SHOWCASE_BANKING',
  'DEBIT_REWARDS',
  'POINTS_FEATURED_SHOWCASE_CARD',
];

/** Leaves the offer of a checking account for the tab where it was made. */
export function exitFromCrossSell(
  navigation: LandingNavigation,
  { trigger, exitTab }: Partial<DDACrossSellEntryPoint> = {},
) {
  const isFromDiscover =
    (trigger && FROM_DISCOVER.includes(trigger)) || exitTab === DISCOVER.params.screen;
  if (isFromDiscover) {
    exitFromCrossSellDiscover(navigation);
  } else if (exitTab) {
    landOn(navigation, { name: 'Landing', params: { screen: exitTab } });
    onCrossSellExitStateCleanup();
  } else {
    exitFromInAppCrossSell(navigation);
  }
}

export function exitFromInAppCrossSell(navigation: LandingNavigation) {
  landOn(navigation, HOME_LANDING);
  onCrossSellExitStateCleanup();
}

export function exitFromCrossSellDiscover(navigation: LandingNavigation) {
  landOn(navigation, DISCOVER);
  onCrossSellExitStateCleanup();
}

export const exitFromCrossSellEcom = (navigation: LandingNavigation) =>
  landOn(navigation, CHECKOUT);

/** Tells the page around the app, which takes it from there. */
export const exitFromCrossSellEmbedded = ({ status = '' }: { status?: string } = {}) =>
  sendEvent({ type: status });
