import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

export const signUpScreens: OnboardingScreens = {
  StartPhonePasswordlessOnboardingScreen: {
    component: lazyScreen(async () => {
      const module = await import('./StartPhonePasswordlessOnboardingScreen');
      return module.StartPhonePasswordlessOnboardingScreen;
    }),
    header: 'signUp',
  },
  CompletePhonePasswordlessOnboardingScreen: {
    component: lazyScreen(async () => {
      const module = await import('./CompletePhonePasswordlessOnboardingScreen');
      return module.CompletePhonePasswordlessOnboardingScreen;
    }),
    header: 'signUp',
    worksOnce: true,
  },
  CompleteEmailAccountRecoveryScreen: {
    component: lazyScreen(async () => {
      const module = await import('./CompleteEmailAccountRecoveryScreen');
      return module.CompleteEmailAccountRecoveryScreen;
    }),
    header: 'signUp',
  },
};
