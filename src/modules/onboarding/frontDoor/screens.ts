import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const frontDoors = () => import('./products/FrontDoorScreens');

export const frontDoorScreens: OnboardingScreens = {
  OnboardingStartUserAuthScreen: {
    component: lazyScreen(
      async () => (await import('./start/StartUserAuthScreen')).StartUserAuthScreen,
    ),
    header: 'start',
  },
  OnboardingDetermineUserStateScreen: {
    component: lazyScreen(
      async () => (await import('./start/DetermineUserStateScreen')).DetermineUserStateScreen,
    ),
    header: 'start',
  },
  OnboardingStartApplicationScreen: {
    component: lazyScreen(
      async () => (await import('./start/StartApplicationScreen')).StartApplicationScreen,
    ),
    header: 'start',
  },
  UnexpectedApplicationStateScreen: {
    component: lazyScreen(async () => {
      const module = await import('./start/UnexpectedApplicationStateScreen');
      return module.UnexpectedApplicationStateScreen;
    }),
    header: 'ending',
  },
  FirstLastNameScreen: {
    component: lazyScreen(
      async () => (await import('./steps/FirstLastNameScreen')).FirstLastNameScreen,
    ),
    header: 'beforeFrontDoor',
  },
  EmailScreen: {
    component: lazyScreen(async () => (await import('./steps/EmailScreen')).EmailScreen),
    header: 'beforeFrontDoor',
  },
  OnboardingFrontDoorScreen: {
    component: lazyScreen(async () => (await frontDoors()).OnboardingFrontDoorScreen),
    header: 'frontDoor',
  },
  OnboardingFrontDoorV2Screen: {
    component: lazyScreen(async () => (await frontDoors()).OnboardingFrontDoorV2Screen),
    header: 'frontDoorV2',
  },
};
