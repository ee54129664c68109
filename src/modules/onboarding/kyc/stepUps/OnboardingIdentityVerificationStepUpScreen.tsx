/*
 * Joins the identity check hook to its template: the button starts the check, and isLoading shows
 * that it is running.
 */
import { IdentityVerificationTemplate } from '@/components/onboarding/IdentityVerificationTemplate';
import { useIdentityCheckStep } from './useIdentityCheckStep';
import '../strings';

export function OnboardingIdentityVerificationStepUpScreen() {
  const { start, isLoading } = useIdentityCheckStep();
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}
