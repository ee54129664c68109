import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { SupportPage } from './SupportPage';
import '../strings';

/** The applicant has an account, but nothing of it is known that could prove it theirs. */
export function ContactSupportPage(testIDs: { testID: string; buttonTestID: string }) {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <SupportPage
      {...testIDs}
      title={templateTs1('onboardingContactCustomerServiceTitle')}
      subtitle={templateTs1('onboardingContactCustomerServiceSubtitle', {
        phone: config.CUSTOMER_SUPPORT_PHONE,
      })}
      buttonText={templateTs1('continue')}
      onPress={() => exitOnboarding()}
      analytics={['OnboardingContactSupportDoneButton']}
    />
  );
}
