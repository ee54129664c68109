/*
 * Registers the sign-up screens for the onboarding stack, each with the `signUp` header and a
 * component imported lazily. The second argument of `lazyScreen` matches the name under which the
 * module exports the component, so a renamed export has to be renamed here too.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

export const signUpScreens: OnboardingScreens = {
  StartPhonePasswordlessOnboardingScreen: {
    component: lazyScreen(
      () => import('./StartPhonePasswordlessOnboardingScreen'),
      'StartPhonePasswordlessOnboardingScreen',
    ),
    header: 'signUp',
  },
  CompletePhonePasswordlessOnboardingScreen: {
    component: lazyScreen(
      () => import('./CompletePhonePasswordlessOnboardingScreen'),
      'CompletePhonePasswordlessOnboardingScreen',
    ),
    header: 'signUp',
    worksOnce: true,
  },
  CompleteEmailAccountRecoveryScreen: {
    component: lazyScreen(
      () => import('./CompleteEmailAccountRecoveryScreen'),
      'CompleteEmailAccountRecoveryScreen',
    ),
    header: 'signUp',
  },
};
