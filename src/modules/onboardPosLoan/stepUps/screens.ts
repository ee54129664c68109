import type { PosLoanPages } from '../screens';
import {
  PosLoanOnboardingEmailOTPStepupScreen,
  PosLoanOnboardingSmsOTPStepupScreen,
} from './codeScreens';
import {
  PosLoanOnboardingDataCorrectionReviewScreen,
  PosLoanOnboardingDataCorrectionScreen,
} from './dataCorrectionScreens';
import {
  PosLoanOnboardingFactaConsentScreen,
  PosLoanOnboardingFactaFinishTextSentScreen,
  PosLoanOnboardingFactaPhoneNumberScreen,
} from './fraudAlertScreens';
import { PosLoanOnboardingVerifyIdentityScreen } from './PosLoanOnboardingVerifyIdentityScreen';

/** What the lender still wants to know. What was sent before isn't changed any more. */
const stepUp = { header: 'generic', noWayBack: 'always' } as const;

export const stepUpScreens: PosLoanPages = {
  PosLoanOnboardingEmailOTPStepupScreen: {
    ...stepUp,
    component: PosLoanOnboardingEmailOTPStepupScreen,
  },
  PosLoanOnboardingSmsOTPStepupScreen: {
    ...stepUp,
    component: PosLoanOnboardingSmsOTPStepupScreen,
  },
  PosLoanOnboardingFactaPhoneNumberScreen: {
    ...stepUp,
    component: PosLoanOnboardingFactaPhoneNumberScreen,
  },
  PosLoanOnboardingFactaFinishTextSentScreen: {
    ...stepUp,
    component: PosLoanOnboardingFactaFinishTextSentScreen,
  },
  PosLoanOnboardingFactaConsentScreen: {
    ...stepUp,
    component: PosLoanOnboardingFactaConsentScreen,
  },
  PosLoanOnboardingVerifyIdentityScreen: {
    ...stepUp,
    component: PosLoanOnboardingVerifyIdentityScreen,
  },
  PosLoanOnboardingDataCorrectionScreen: {
    ...stepUp,
    component: PosLoanOnboardingDataCorrectionScreen,
  },
  PosLoanOnboardingDataCorrectionReviewScreen: {
    ...stepUp,
    component: PosLoanOnboardingDataCorrectionReviewScreen,
  },
};
