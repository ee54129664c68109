import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/auth/strings';

addStrings({
  posLoanOnboardingPasscodeForgotText: 'Forgot it? Choose a new one in the Tamlo app.',
});
