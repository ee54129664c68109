import { Button } from 'vantu-ui/molecules/button/Button';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import './strings';

/** The applicant has an account, but nothing of it is known that could prove it theirs. */
export function ContactCustomerServiceScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <Confirmation
      icon="AccountSupport"
      headerHeight={HEADER_HEIGHT}
      title={templateTs1('onboardingContactCustomerServiceTitle')}
      subtitle={templateTs1('onboardingContactCustomerServiceSubtitle', {
        phone: config.CUSTOMER_SUPPORT_PHONE,
      })}
      footer={
        <Button
          analytics={['OnboardingContactSupportDoneButton']}
          onPress={() => exitOnboarding()}
          testID="contact-customer-service-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="contact-customer-service"
    />
  );
}
