import type { PosLoanPages } from '../screens';
import { PosLoanOnboardingStartApplicationScreen } from './PosLoanOnboardingStartApplicationScreen';

export const profileScreens: PosLoanPages = {
  PosLoanOnboardingStartApplicationScreen: {
    component: PosLoanOnboardingStartApplicationScreen,
    header: 'waiting',
    noWayBack: 'always',
  },
};
