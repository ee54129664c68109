import type { InAppLoanPages } from '../screens';
import { PosLoanOnboardingExistingUserScreen } from './PosLoanOnboardingExistingUserScreen';
import { StartPosLoanApplicationScreen } from './StartPosLoanApplicationScreen';
import { StartPrequalInAppApplicationScreen } from './StartPrequalInAppApplicationScreen';

/** Up to the application. */
export const startScreens: InAppLoanPages = {
  StartPosLoanApplicationScreen: {
    component: StartPosLoanApplicationScreen,
    header: 'waiting',
    backgroundColor: 'backgroundPrimary',
  },
  StartPrequalInAppApplicationScreen: {
    component: StartPrequalInAppApplicationScreen,
    header: 'waiting',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanOnboardingExistingUserScreen: {
    component: PosLoanOnboardingExistingUserScreen,
    header: 'step',
    noWayBack: 'always',
  },
};
