/*
 * Supplies one hook for each product, whose returned function navigates to that product's
 * onboarding. Tamlo, Cash and credit score read the front door flag at the press and choose
 * between two routes, while the credit card has a single one. The older routes of Tamlo and credit
 * score also update the visited pages before they navigate. Further flags decide whether a welcome
 * screen comes first.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { selectChannel, selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import {
  addPageToVisitedPages,
  moveVisitedPagesPositionForward,
} from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { addUTMS, selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { CREDIT_CARD_VIA_FRONT_DOOR } from '@/domain/onboarding/frontDoorUtms';

/* Each gives a function that opens the onboarding of one product. */

const bankingLogger = new EnhancedLogger({ namespace: 'BankingOnboarding', teamTag: 'DOR' });

/** The products add their stacks themselves, so their routes are known here by name only. */
const useOpen = () => useNavigation<NavigationProp<ParamListBase>>().navigate;
/**
 * Returns a getter, so the flag is read when the customer chooses and not when the screen renders;
 * false stands in when it has no value.
 */
const useGetIsV2 = () => useLazyGetLDFlag('onboarding-front-door-v2', false);

export function useHandleTamloProductIntent() {
  const open = useOpen();
  const recordFrontDoor = useRecordFrontDoor();
  const getIsV2 = useGetIsV2();
  // Unlike the getter above, this flag is read at render, and the handler uses the value from the
  // latest render.
  const isWelcomed = useBooleanFlag('wallet-onboarding-welcome-interstitial-enabled');

  return () => {
    if (getIsV2()) {
      open('OnboardingWalletStack', {
        screen: isWelcomed
          ? 'WalletOrganicOnboardingWelcomeInterstitialScreen'
          : 'WalletOrganicOnboardingFirstLastNameScreen',
      });
      return;
    }
    recordFrontDoor();
    open('TamloOnboardingHomeAddressSearchScreen');
  };
}

/** Keeps the history in step. */
function useRecordFrontDoor() {
  const dispatch = useAppDispatch();
  const { name: currentRoute } = useRoute();
  const getOnboarding = useLazySelector(selectOnboardingState);
  return () => {
    // Checked at the press, so a customer who comes back and chooses again doesn't add the page
    // twice. The position moves forward in either case, also from a route that is never added
    // here.
    const isNew = !getOnboarding().visitedPages.includes(currentRoute);
    if (currentRoute === 'OnboardingFrontDoorScreen' && isNew) {
      dispatch(addPageToVisitedPages(currentRoute));
    }
    dispatch(moveVisitedPagesPositionForward());
  };
}

/** A friend's recommendation has welcomed the customer already. */
export const shouldSkipVantuCashWelcomeInterstitial = ({
  isWelcomeInterstitalEnabled,
  channel,
}: {
  isWelcomeInterstitalEnabled: boolean;
  channel?: string;
}) => channel === 'REFER_A_FRIEND' || !isWelcomeInterstitalEnabled;

export function useHandleVantuCashProductIntent() {
  const open = useOpen();
  const getIsV2 = useGetIsV2();
  // The channel 'REFER_A_FRIEND' skips the welcome even with the flag on; with another channel, or
  // none, the flag alone decides.
  const isSkipped = shouldSkipVantuCashWelcomeInterstitial({
    isWelcomeInterstitalEnabled: useBooleanFlag('banking-onboarding-welcome-interstitial-enabled'),
    channel: useAppSelector(selectChannel),
  });

  return () => {
    if (!getIsV2()) {
      bankingLogger.info('User started onboarding in v1 - this should never happen');
      open('Onboarding');
      return;
    }
    bankingLogger.info('User started onboarding in v2');
    const screen = isSkipped ? 'OnboardBankingName' : 'OnboardBankingWelcomeInterstitial';
    // The target lies two navigators deep: the outer screen is found inside Onboarding, and the
    // inner one inside OnboardBanking.
    open('Onboarding', { screen: 'OnboardBanking', params: { screen } });
  };
}

export function useHandleCreditScoreProductIntent() {
  const open = useOpen();
  const recordFrontDoor = useRecordFrontDoor();
  const getIsV2 = useGetIsV2();
  const getIsWelcomed = useLazyGetLDFlag(
    'credit-score-onboarding-welcome-interstitial-enabled',
    false,
  );
  return () => {
    if (!getIsV2()) {
      recordFrontDoor();
      open('CreditScoreOnboardingStartApplicationScreen');
      return;
    }
    // Without params the stack opens on its own first screen. The name screen is asked for only
    // when the welcome is switched off.
    open(
      'CreditScoreOnboarding',
      getIsWelcomed() ? undefined : { screen: 'CreditScoreOnboardingFirstLastNameScreen' },
    );
  };
}

export function useHandleCreditCardProductIntent() {
  const open = useOpen();
  const dispatch = useAppDispatch();
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  return () => {
    // Added only when the customer holds no UTMs, so that a campaign that brought them here keeps
    // its attribution.
    if (Object.keys(getUtms()).length === 0) dispatch(addUTMS(CREDIT_CARD_VIA_FRONT_DOOR));
    open('CreditCardOnboarding', { screen: 'CreditCardOnboardingInterstitialScreen' });
  };
}
