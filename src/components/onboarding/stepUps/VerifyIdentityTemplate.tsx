import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { SectionTitleInterstitial } from 'vantu-ui/organisms/interstitial/SectionTitleInterstitial';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
  titleTestID: string;
}

/** Asks an applicant for a loan or card to verify their identity, and says what they agree to by it. */
export function VerifyIdentityTemplate(props: Props) {
  const { product, onLeave } = props;
  const headerHeight = useHeaderHeight();
  if (!canCheckIdentity()) {
    return <FinishInAppPage product={product} headerHeight={headerHeight} onLeave={onLeave} />;
  }
  return (
    <ModularInterstitial
      product={product}
      backgroundColor="backgroundSecondary"
      headerHeight={headerHeight}
      Body={
        <SectionTitleInterstitial
          icon="GenericShieldLock"
          cellSize="xxl"
          iconSize="xxl"
          title={templateTs1('onboardingIdentityVerificationStepUpTitle')}
          subtitle={templateTs1('onboardingIdentityVerificationStepUpSubtitle')}
          testID={props.titleTestID}
        />
      }
      Disclaimer={
        <Box marginHorizontal="m">
          <PersonaDisclaimer />
        </Box>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            analytics={[props.analytics]}
            onPress={props.onButtonPress}
            testID={`${props.testID}-button`}
          >
            {templateTs1('onboardingIdentityVerificationStepUpButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${props.testID}-screen`}
    />
  );
}
