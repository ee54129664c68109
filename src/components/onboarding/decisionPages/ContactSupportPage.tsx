import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { SupportPage } from './SupportPage';
import '../strings';

interface Props {
  /** Leaves the onboarding unless there is somewhere else to go on. */
  onDone?: () => void;
  testID: string;
  buttonTestID: string;
}

/** The applicant has an account, but nothing of it is known that could prove it theirs. */
export function ContactSupportPage({ onDone, ...testIDs }: Props) {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <SupportPage
      {...testIDs}
      title={templateTs1('onboardingContactCustomerServiceTitle')}
      subtitle={templateTs1('onboardingContactCustomerServiceSubtitle', {
        phone: config.CUSTOMER_SUPPORT_PHONE,
      })}
      buttonText={templateTs1('continue')}
      onPress={onDone ?? (() => exitOnboarding())}
      analytics={['OnboardingContactSupportDoneButton']}
    />
  );
}
