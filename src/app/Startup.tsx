import { useEffect, useRef } from 'react';
import { logger as analyticsLogger } from '@/core/analytics/logger';
import { readOnElsewhere } from '@/core/api/readChanged';
import { renewOldReads } from '@/core/api/renewReads';
import { repeatFailedReads } from '@/core/api/repeatFailedReads';
import { drawAnew } from '@/core/boundary/Boundary';
import { describeError } from '@/core/errors/describeError';
import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { baseLogger } from '@/core/logger/baseLogger';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { config } from '@/core/settings/config';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { updateDeviceFingerprint } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { onClockMoved } from '@/core/time/backEndTime';
import { followStandInClock } from '@/core/time/followStandInClock';
import { retryAsync } from '@/core/time/retryAsync';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getNetworkState, type NetworkState, onNetworkStateChange } from '@/platform/networkState';
import { onPageUse } from '@/platform/onPageUse';
import { isAndroid, isIOS } from '@/platform/os';
import { RnSigmaDevice } from '@/platform/RnSigmaDevice';
import { setRootViewColor } from '@/platform/setRootViewColor';

const logger = baseLogger.extend('App Bootstrap');

/** What runs beside the app from its start; no screen waits for any of it. */
export function Startup() {
  useSetBackgroundColor();
  useInitializeDeviceFingerPrint();
  useLogAppState();
  useLogNetworkStatus();
  useReadAgain();
  useEffect(() => void readOnElsewhere(vantuStore.store.dispatch), []);
  return null;
}

const setRootViewBackgroundColor = () => setRootViewColor(NAVIGATION_THEME.colors.background);

function useSetBackgroundColor() {
  useEffect(() => {
    if (!isAndroid()) return;
    logger.debug('Setting background color');
    setRootViewBackgroundColor().catch(() => {});
  }, []);
}

function useInitializeDeviceFingerPrint() {
  useEffect(() => {
    void obtainDeviceFingerprint();
  }, []);
}

/** Gets the token that sign-in requests carry; without one, signing in goes on all the same. */
export async function obtainDeviceFingerprint(): Promise<void> {
  logger.info('Attempting to get device fingerprint.');
  try {
    const token = await retryAsync({
      fn: requestToken,
      maxRetryCount: 5,
      delayInMs: ONE_SEC_IN_MS,
      customErrorMessage: 'Retrying acquiring device fingerprint.',
    });
    keepToken(token);
    logger.info('Successfully initialized device fingerprint.');
    logger.debug(`Platform: ${isIOS() ? 'iOS' : 'Android'}`);
  } catch (error) {
    logger.error(`Failed to initialize device fingerprint. ${describeError(error)}`);
  }
}

async function requestToken() {
  try {
    const { sessionToken } = await RnSigmaDevice.initializeSDK(config.SOCURE_KEY, {});
    return sessionToken;
  } catch (error) {
    throw new DeviceFingerprintError(`${getMessageFromError(error)} `);
  }
}

function keepToken(token: string) {
  try {
    vantuStore.store.dispatch(updateDeviceFingerprint(token));
  } catch (error) {
    logger.error(`Unable to set device fingerprint. ${describeError(error)}`);
    throw new DeviceFingerprintError('Unable to set device fingerprint');
  }
}

export class DeviceFingerprintError extends Error {
  override readonly name = 'DeviceFingerprintError';
}

function useLogAppState() {
  useAppStateChange({
    onForeground: () => analyticsLogger.info('App moved to foreground'),
    onBackground: () => analyticsLogger.info('App moved to background'),
  });
}

const isReachable = ({ isInternetReachable }: NetworkState) => isInternetReachable ?? false;

/** Logs when the internet goes and comes back; what happens while the app is away doesn't count. */
export function useLogNetworkStatus() {
  const wasReachable = useRef(true);
  const isInForeground = useRef(true);

  useAppStateChange({
    onForeground() {
      isInForeground.current = true;
      getNetworkState().then(
        (state) => {
          wasReachable.current = isReachable(state);
        },
        () => {},
      );
    },
    onBackground() {
      isInForeground.current = false;
    },
  });

  useEffect(
    () =>
      onNetworkStateChange((state) => {
        const isReachableNow = isReachable(state);
        if (!isInForeground.current || isReachableNow === wasReachable.current) return;
        wasReachable.current = isReachableNow;
        analyticsLogger.info(
          `App network status is ${isReachableNow ? 'connected' : 'disconnected'}`,
        );
      }),
    [],
  );
}

async function renew(options?: { isAllOld?: boolean; isInUse?: boolean }) {
  await vantuStore.store.dispatch(renewOldReads(options));
  // A page in use comes by here each minute. Whoever listens would hear each time what still can't be drawn.
  if (!options?.isInUse) drawAnew();
}

function readAgain(options?: { isAllOld: boolean }) {
  const { dispatch, getState } = vantuStore.store;
  // It's done when the page is uncovered.
  if (selectIsPageCovered(getState())) return;
  void dispatch(repeatFailedReads());
  void renew(options);
}

/**
 * Reads what has failed or is old by now as soon as there is a network again, and when the customer comes back
 * to the app. Beside that, what shows is kept up to date on a page that is in use.
 */
export function useReadAgain() {
  useAppStateChange({ onForeground: () => readAgain() });
  useEffect(() => onClockMoved(() => readAgain({ isAllOld: true })), []);
  useEffect(followStandInClock, []);
  useEffect(() => {
    // How it was before the first news nobody knows: the app may have been opened without a network.
    let wasReachable = false;
    return onNetworkStateChange((state) => {
      const isBack = !wasReachable && isReachable(state);
      wasReachable = isReachable(state);
      if (isBack) readAgain();
    });
  }, []);

  const isCovered = useAppSelector(selectIsPageCovered);
  const isLocked = useAppSelector(selectSignInStatus) === 'locked' || isCovered;
  useEffect(() => {
    // Only what's old: what failed would show a skeleton each time.
    if (!isLocked) {
      return onPageUse(({ hasComeBack }) => {
        void renew({ isInUse: !hasComeBack });
        if (hasComeBack) void readOnElsewhere(vantuStore.store.dispatch);
      });
    }
    // The screens are there again a moment after the app was unlocked.
    return () => void setTimeout(readAgain, ONE_SEC_IN_MS);
  }, [isLocked]);
}
