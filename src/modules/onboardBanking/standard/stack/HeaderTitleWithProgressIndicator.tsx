import { ProgressOfRoute } from '@/components/onboarding/banking/ProgressOfRoute';
import { selectIsWelcomeScreenEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  PROGRESS_STEPS,
  PROGRESS_STEPS_NO_OTP,
  TOTAL_STEPS,
  TOTAL_STEPS_NO_OTP,
} from './progressSteps';

export function HeaderTitleWithProgressIndicator() {
  const hasProvenNumber = useAppSelector(selectIsWelcomeScreenEntryPoint);
  return (
    <ProgressOfRoute
      steps={hasProvenNumber ? PROGRESS_STEPS_NO_OTP : PROGRESS_STEPS}
      totalSteps={hasProvenNumber ? TOTAL_STEPS_NO_OTP : TOTAL_STEPS}
      testID="banking-onboarding-progress-bar"
    />
  );
}
