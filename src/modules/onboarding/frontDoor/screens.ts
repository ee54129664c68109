import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const frontDoors = () => import('./products/FrontDoorScreens');

export const frontDoorScreens: OnboardingScreens = {
  OnboardingStartUserAuthScreen: {
    component: lazyScreen(
      async () => (await import('./start/StartUserAuthScreen')).StartUserAuthScreen,
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingDetermineUserStateScreen: {
    component: lazyScreen(
      async () => (await import('./start/DetermineUserStateScreen')).DetermineUserStateScreen,
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingStartApplicationScreen: {
    component: lazyScreen(
      async () => (await import('./start/StartApplicationScreen')).StartApplicationScreen,
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  UnexpectedApplicationStateScreen: {
    component: lazyScreen(async () => {
      const module = await import(
        '@/components/onboarding/decisionPages/UnexpectedApplicationStateScreen'
      );
      return module.UnexpectedApplicationStateScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  FirstLastNameScreen: {
    component: lazyScreen(
      async () => (await import('./steps/FirstLastNameScreen')).FirstLastNameScreen,
    ),
    header: 'beforeProduct',
  },
  EmailScreen: {
    component: lazyScreen(async () => (await import('./steps/EmailScreen')).EmailScreen),
    header: 'beforeProduct',
  },
  OnboardingFrontDoorScreen: {
    component: lazyScreen(async () => (await frontDoors()).OnboardingFrontDoorScreen),
    header: 'frontDoor',
  },
  OnboardingFrontDoorV2Screen: {
    component: lazyScreen(async () => (await frontDoors()).OnboardingFrontDoorV2Screen),
    header: 'frontDoorV2',
    noWayBack: 'always',
  },
};
