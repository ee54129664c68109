import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/auth/strings';

addStrings({
  posLoanOnboardingSignInByAppNote: 'You haven’t borrowed anything: go back to pay another way.',
  posLoanOnboardingPasscodeForgotText: 'Forgot it? Choose a new one in the Tamlo app.',
});
