import type { InAppLoanPages } from '../screens';
import {
  PosLoanOnboardingFactaConsentScreen,
  PosLoanOnboardingFactaFinishTextSentScreen,
  PosLoanOnboardingFactaPhoneNumberScreen,
} from './fraudAlertScreens';

/** The credit file holds a fraud alert. */
export const fraudAlertScreens: InAppLoanPages = {
  PosLoanOnboardingFactaConsentScreen: {
    component: PosLoanOnboardingFactaConsentScreen,
    header: 'step',
    noWayBack: 'always',
  },
  PosLoanOnboardingFactaPhoneNumberScreen: {
    component: PosLoanOnboardingFactaPhoneNumberScreen,
    header: 'step',
    noWayBack: 'always',
  },
  PosLoanOnboardingFactaFinishTextSentScreen: {
    component: PosLoanOnboardingFactaFinishTextSentScreen,
    header: 'waiting',
    noWayBack: 'always',
  },
};
