import { type PropsWithChildren, useDeferredValue, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { useStaysForExit } from 'vantu-ui/overlay/overlayMotion';
import { useKitFonts } from 'vantu-ui/text/useKitFonts';
import { useLoader } from '@/core/loader/useLoader';
import { useTrackStartupEvent } from '@/core/monitoring/monitoring';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useBiometricsManager } from '@/core/signIn/BiometricsManager';
import { usePasscodeSignInManager } from '@/core/signIn/PasscodeSignInManager';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { HALF_SEC_IN_MS, ONE_FIFTH_SEC_IN_MS } from '@/core/time/timeConstants';
import { hideSplashScreen } from '@/platform/bootSplash';
import { isIOS } from '@/platform/os';
import { getSplashImage, SplashScreen } from './SplashScreen';

const SPLASH_SCREEN_IMAGE_Z_INDEX = 1000;
const IMAGE_FADE_DELAY_MS = HALF_SEC_IN_MS + 2 * ONE_FIFTH_SEC_IN_MS;
const TIMING = 'SessionLoadingGuardSplash';

/** Shows the splash until it is known who uses the app; only then does the app itself mount. */
export function SessionLoadingGuard({ children }: PropsWithChildren) {
  useTrackStartupEvent('SessionLoadingGuard');
  const session = useSessionManager();
  const biometrics = useBiometricsManager();
  const passcodeSignIn = usePasscodeSignInManager();
  const hasFonts = useKitFonts();
  const isLoading =
    session.isLoading || biometrics.isLoading || passcodeSignIn.isLoading || !hasFonts;
  const liesOverApp = isIOS() && getSplashImage() !== undefined;

  // Deferred, the app is drawn in pieces between which the browser gets to do other things.
  const isAppDue = useDeferredValue(liesOverApp || !isLoading, liesOverApp);

  // Over the splash of a quick start the loader would only flicker.
  const isSlow = useIsSlow(session.isLoading);
  useLoader({ isLoading: liesOverApp ? isLoading : isSlow, variant: 'opaque', skipDelay: true });

  const { startTimeTracking, stopTimeTracking } = useTimeTracker();
  useEffect(() => {
    if (isLoading) startTimeTracking(TIMING);
    else stopTimeTracking(TIMING);
  }, [isLoading, startTimeTracking, stopTimeTracking]);

  useEffect(() => hideSplashScreen(), []);

  return (
    <>
      {isAppDue && children}
      <FadingLayer
        isVisible={liesOverApp ? biometrics.isBiometricsPromptLoading : !isAppDue}
        delayMs={liesOverApp ? IMAGE_FADE_DELAY_MS : 0}
        zIndex={SPLASH_SCREEN_IMAGE_Z_INDEX}
      >
        <SplashScreen />
      </FadingLayer>
    </>
  );
}

const FADE_MS = 300;

type FadingLayerProps = PropsWithChildren<{
  isVisible: boolean;
  delayMs?: number;
  zIndex?: number;
}>;

/** Covers the screen, and fades when it isn't wanted any more. */
function FadingLayer({ isVisible, delayMs = 0, zIndex, children }: FadingLayerProps) {
  const isPresent = useStaysForExit(isVisible, delayMs + FADE_MS);
  const opacity = useGlide(
    isVisible ? 1 : 0,
    isVisible ? { durationMs: 0 } : { durationMs: FADE_MS, delayMs },
  );
  if (!isPresent) return null;
  return (
    <Animated.View
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity, zIndex }]}
    >
      {children}
    </Animated.View>
  );
}

/** True once something has been loading for long enough that the customer should be told. */
function useIsSlow(isLoading: boolean): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsSlow(true), HALF_SEC_IN_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isLoading]);
  return isSlow;
}
