import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { PersonaDisclaimer } from '@/core/identityCheck/consentTexts';
import { FinishInAppPage } from '@/core/identityCheck/FinishInAppPage';
import { canCheckIdentity } from '@/core/identityCheck/startPersona';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetProduct,
  useGetProductColorsByProductIntent,
} from '@/domain/onboarding/onboardingProducts';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import './strings';

interface Props {
  onButtonPress: () => void;
  isLoading?: boolean;
  title?: string;
  subtitle?: string;
  buttonText?: string;
}

/** Asks an applicant to verify their identity, and says what they agree to by it. */
export function IdentityVerificationTemplate(props: Props) {
  const {
    onButtonPress,
    isLoading = false,
    title = templateTs1('onboardingIdentityVerificationStepUpTitle'),
    subtitle = templateTs1('onboardingIdentityVerificationStepUpSubtitle'),
    buttonText = templateTs1('onboardingIdentityVerificationStepUpButton'),
  } = props;
  const { buttonColor, productColor } = useGetProductColorsByProductIntent(useGetProduct().product);
  const { exitOnboarding } = useExitOnboarding();
  if (!canCheckIdentity()) {
    return <FinishInAppPage product={productColor} onLeave={() => exitOnboarding()} />;
  }
  return (
    <Confirmation
      icon="AccountSupport"
      product={productColor}
      title={title}
      subtitle={subtitle}
      footer={
        <>
          <PersonaDisclaimer />
          <Button
            color={buttonColor}
            loading={isLoading}
            analytics={['StartIdentityVerificationButton']}
            onPress={onButtonPress}
            testID="start-identity-verification-button"
          >
            {buttonText}
          </Button>
        </>
      }
      testID="onboarding-identity-verification-stepup-screen"
    />
  );
}
