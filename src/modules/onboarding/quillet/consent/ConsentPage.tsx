import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import type { IconName } from 'vantu-ui/icons/icons';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getBankProviderText } from '@/domain/onboarding/getPartnerBankLabel';
import { CashInterstitialTermsAndConditions } from './CashInterstitialTermsAndConditions';
import '../strings';

/** What each page takes from the visit. */
export interface ConsentPageProps {
  isButtonLoading: boolean;
  onGrantConsentAndContinue: () => void;
}

interface Props extends ConsentPageProps {
  picture: ImageSourcePropType;
  title: string;
  subtitle: string;
  valueProps: [icon: IconName, text: string][];
  /** More small print than all pages have. */
  disclaimer?: ReactNode;
  buttonAnalytics: string;
  testID: string;
}

/** Tells what the account is for, and by what the customer agrees to it. */
export const ConsentPage = (props: Props) => (
  <ModularInterstitial
    product="Cash"
    HeaderIllustration={<Picture source={props.picture} />}
    Header={
      <Headline
        size="large"
        title={props.title}
        subtitle={props.subtitle}
        testID={`${props.testID}-headline`}
      />
    }
    Body={
      <BulletPlatter
        items={props.valueProps.map(([name, title]) => ({
          id: name,
          title,
          icon: { name },
          testID: `${props.testID}-${name}`,
        }))}
      />
    }
    Disclaimer={
      <Box marginHorizontal="xxl" gap="s">
        <DisclaimerText testID={`${props.testID}-bank`}>{getBankProviderText()}</DisclaimerText>
        {props.disclaimer}
      </Box>
    }
    Footer={
      <ButtonsContainer>
        <CashInterstitialTermsAndConditions />
        <PrimaryButton
          loading={props.isButtonLoading}
          onPress={props.onGrantConsentAndContinue}
          analytics={[props.buttonAnalytics]}
          testID={props.testID}
        >
          {templateTs1('quilletConsentButton')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={props.testID}
  />
);

/** Leaves small phones room for what is said. */
function Picture({ source }: { source: ImageSourcePropType }) {
  const side = Math.min(180, useThemedWindowDimensions().height * 0.15);
  return (
    <Box alignItems="center">
      <ThemedImage source={source} width={side} height={side} aria-hidden />
    </Box>
  );
}
