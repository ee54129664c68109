import {
  hide,
  preventAutoHideAsync,
  type SplashScreenOptions,
  setOptions,
} from 'expo-splash-screen';

/** Leaves the system's splash up until the app has drawn its own. */
export const keepSplashScreen = () => void preventAutoHideAsync().catch(() => {});

export function hideSplashScreen(options?: SplashScreenOptions) {
  if (options) setOptions(options);
  hide();
}
