import { selectApplicationPersonFirstName } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

type Title =
  | 'onboardingApprovedTitle'
  | 'associateOnboardingSuccessTitle'
  | 'shopperOnboardingSuccessTitle'
  | 'jhookActivationSuccessTitle';

/** Greets the customer by name, where a partner told it. */
export function useWelcomeTitle(key: Title): string {
  const firstName = useAppSelector(selectApplicationPersonFirstName);
  return firstName
    ? templateTs1(key, { firstName })
    : templateTs1('onboardingApprovedNoFirstNameTitle');
}
