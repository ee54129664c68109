import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const frontDoors = () => import('./products/FrontDoorScreens');

export const frontDoorScreens: OnboardingScreens = {
  OnboardingStartUserAuthScreen: {
    component: lazyScreen(() => import('./start/StartUserAuthScreen'), 'StartUserAuthScreen'),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingDetermineUserStateScreen: {
    component: lazyScreen(
      () => import('./start/DetermineUserStateScreen'),
      'DetermineUserStateScreen',
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingStartApplicationScreen: {
    component: lazyScreen(() => import('./start/StartApplicationScreen'), 'StartApplicationScreen'),
    header: 'waiting',
    noWayBack: 'always',
  },
  UnexpectedApplicationStateScreen: {
    component: lazyScreen(
      () => import('@/components/onboarding/decisionPages/UnexpectedApplicationStateScreen'),
      'UnexpectedApplicationStateScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  FirstLastNameScreen: {
    component: lazyScreen(() => import('./steps/FirstLastNameScreen'), 'FirstLastNameScreen'),
    header: 'beforeProduct',
  },
  EmailScreen: {
    component: lazyScreen(() => import('./steps/EmailScreen'), 'EmailScreen'),
    header: 'beforeProduct',
  },
  OnboardingFrontDoorScreen: {
    component: lazyScreen(frontDoors, 'OnboardingFrontDoorScreen'),
    header: 'frontDoor',
  },
  OnboardingFrontDoorV2Screen: {
    component: lazyScreen(frontDoors, 'OnboardingFrontDoorV2Screen'),
    header: 'frontDoorV2',
    noWayBack: 'always',
  },
};
