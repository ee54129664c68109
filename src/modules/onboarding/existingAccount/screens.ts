import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

/** For those whom a partner sent, and who had an account. */
export const existingAccountScreens: OnboardingScreens = {
  ExistingAccountLinked: {
    component: lazyScreen(
      () => import('./ExistingAccountLinkedScreen'),
      'ExistingAccountLinkedScreen',
    ),
    // Closing would sign out who has just signed in.
    header: 'own',
    noWayBack: 'always',
  },
  ExistingAccountSSNMismatch: {
    component: lazyScreen(
      () => import('./ExistingAccountSSNMismatchScreen'),
      'ExistingAccountSSNMismatchScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
};
