import type { PosLoanPages } from '../screens';
import { PosLoanEndingScreen } from './PosLoanEndingScreen';

const decline = { component: PosLoanEndingScreen, header: 'generic', noWayBack: 'always' } as const;
const error = { ...decline, header: 'profile' } as const;

export const outcomeScreens: PosLoanPages = {
  PosLoanOnboardingApplicationDeniedScreen: decline,
  PosLoanOnboardingApplicationDeclinedForDeliquencyScreen: decline,
  PosLoanOnboardingApplicationDeclinedForSecurityFreezeScreen: decline,
  PosLoanOnboardingApplicationDeclinedCreditScoreCrossSellScreen: decline,
  PosLoanOnboardingSystemErrorScreen: error,
  PosLoanOnboardingProfileMismatchErrorScreen: error,
  PosLoanOnboardingUnavailableScreen: error,
  PosLoanPrequalGenericErrorScreen: error,
};
