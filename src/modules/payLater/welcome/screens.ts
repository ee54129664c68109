import { lazyScreen } from '@/core/navigation/lazyScreen';

/** The first purchase that is paid later. */
export const welcomeScreens = {
  PayLaterWelcomeFTUX: lazyScreen(
    () => import('./PayLaterWelcomeFTUXScreen'),
    'PayLaterWelcomeFTUXScreen',
  ),
};
