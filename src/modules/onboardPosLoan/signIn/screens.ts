import type { PosLoanPages } from '../screens';
import { PosLoanOnboardingCompletePasswordlessScreen } from './PosLoanOnboardingCompletePasswordlessScreen';
import { PosLoanOnboardingStartPasswordlessScreen } from './PosLoanOnboardingStartPasswordlessScreen';
import { PosLoanProofScreen } from './PosLoanProofScreen';

/** Proves the phone number and, of an account that exists, that it is the shopper's. */
export const signInScreens: PosLoanPages = {
  PosLoanOnboardingStartPasswordlessScreen: {
    component: PosLoanOnboardingStartPasswordlessScreen,
    header: 'generic',
  },
  PosLoanOnboardingCompletePasswordlessScreen: {
    component: PosLoanOnboardingCompletePasswordlessScreen,
    header: 'generic',
  },
  PosLoanOnboardingVerifySSNScreen: {
    component: PosLoanProofScreen,
    header: 'generic',
    noWayBack: 'always',
  },
  PosLoanOnboardingEnterPasscodeScreen: {
    component: PosLoanProofScreen,
    header: 'generic',
    noWayBack: 'always',
  },
};
