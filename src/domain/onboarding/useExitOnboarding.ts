import { type NavigationAction, StackActions, useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { sendEvent } from '@/core/links/sendEvent';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { onCrossSellExitStateCleanup } from '@/core/onboarding/onboardingSlice';
import { clearSession } from '@/core/session/heldSession';
import { useLazySelector } from '@/core/store/hooks';

const INCOMPLETE = 'INCOMPLETE';

/**
 * The way out of every onboarding. Whoever applied for one more product stays signed in; everybody
 * else starts anew at the welcome screen.
 */
export function useExitOnboarding() {
  const navigation = useNavigation();
  const track = useAnalyticsTrack();
  const getCrossSellEntryPoint = useLazySelector(selectDDACrossSellEntryPoint);

  const exitOnboarding = () => {
    sendEvent({ type: INCOMPLETE });
    void track('ExitOnboarding', { ApplicationStatus: INCOMPLETE });
    if (getCrossSellEntryPoint()) {
      exitFromInAppCrossSell(navigation);
      return;
    }
    void clearSession();
    popStackAndReturnToWelcomePage(navigation);
  };
  return { exitOnboarding };
}

interface Dispatcher {
  dispatch(action: NavigationAction): void;
}

/** Leaves the offer of a checking account for the home screen. */
export function exitFromInAppCrossSell(navigation: Dispatcher) {
  navigation.dispatch(
    StackActions.popTo('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } }),
  );
  onCrossSellExitStateCleanup();
}
