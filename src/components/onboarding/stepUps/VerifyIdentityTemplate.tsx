import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { PersonaDisclaimer } from '@/core/identityCheck/consentTexts';
import { FinishInAppPage } from '@/core/identityCheck/FinishInAppPage';
import { canCheckIdentity } from '@/core/identityCheck/startPersona';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  product: ProductName;
  analytics: string;
  onButtonPress: () => void;
  /** The way out of the application for who can't go on with it here. */
  onLeave: () => unknown;
  testID: string;
}

/** Asks an applicant for a loan or card to verify their identity, and says what they agree to by it. */
export function VerifyIdentityTemplate(props: Props) {
  const { product, onLeave, analytics, onButtonPress, testID } = props;
  if (!canCheckIdentity()) {
    return <FinishInAppPage product={product} onLeave={onLeave} />;
  }
  return (
    <Confirmation
      icon="GenericShieldLock"
      product={product}
      title={templateTs1('onboardingIdentityVerificationStepUpTitle')}
      subtitle={templateTs1('onboardingIdentityVerificationStepUpSubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <>
          <PersonaDisclaimer />
          <Button
            color={getProductButtonColor(product)}
            analytics={[analytics]}
            onPress={onButtonPress}
            testID={`${testID}-button`}
          >
            {templateTs1('onboardingIdentityVerificationStepUpButton')}
          </Button>
        </>
      }
      testID={`${testID}-screen`}
    />
  );
}
