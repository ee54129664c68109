import type { PosLoanPages } from '../screens';
import {
  PosLoanOnboardingEnterPasscodeScreen,
  PosLoanOnboardingProveEmailScreen,
  PosLoanOnboardingSetPasscodeScreen,
  PosLoanOnboardingSignInByAppScreen,
  PosLoanOnboardingVerifySSNScreen,
} from './existingAccountScreens';
import { PosLoanOnboardingCompletePasswordlessScreen } from './PosLoanOnboardingCompletePasswordlessScreen';
import { PosLoanOnboardingStartPasswordlessScreen } from './PosLoanOnboardingStartPasswordlessScreen';

const proof = { header: 'generic', noWayBack: 'always', worksOnce: true } as const;

/** Proves the phone number and, of an account that exists, that it is the shopper's. */
export const signInScreens: PosLoanPages = {
  PosLoanOnboardingStartPasswordlessScreen: {
    component: PosLoanOnboardingStartPasswordlessScreen,
    header: 'generic',
  },
  PosLoanOnboardingCompletePasswordlessScreen: {
    component: PosLoanOnboardingCompletePasswordlessScreen,
    header: 'generic',
    worksOnce: true,
  },
  PosLoanOnboardingVerifySSNScreen: { component: PosLoanOnboardingVerifySSNScreen, ...proof },
  PosLoanOnboardingEnterPasscodeScreen: {
    component: PosLoanOnboardingEnterPasscodeScreen,
    ...proof,
  },
  PosLoanOnboardingProveEmailScreen: { component: PosLoanOnboardingProveEmailScreen, ...proof },
  PosLoanOnboardingSignInByAppScreen: {
    component: PosLoanOnboardingSignInByAppScreen,
    header: 'own',
    noWayBack: 'always',
  },
  PosLoanOnboardingSetPasscodeScreen: { component: PosLoanOnboardingSetPasscodeScreen, ...proof },
};
