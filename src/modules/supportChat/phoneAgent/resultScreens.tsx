import { useNavigation } from '@react-navigation/native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import type { IconName } from 'vantu-ui/icons/icons';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Result = {
  title: string;
  titleVariant?: 'title-xxl-bold-corvel';
  subtitle: string;
  /** Ends the subtitle, and leads to how accounts are kept safe. */
  link?: { text: string; analytics: AnalyticsPair };
  icon: IconName;
  analytics: AnalyticsPair;
  testID: string;
};

const phoneNumber = config.CUSTOMER_SUPPORT_PHONE;

/** Says what became of the question that a call with support raised. */
function ResultPage({ title, titleVariant, subtitle, link, icon, analytics, testID }: Result) {
  const { goBack } = useNavigation();
  return (
    <ModularInterstitial
      product="Brand"
      withTopEdge
      headerHeight={useInterstitialReducedHeight()}
      Icon={<LargeIcon name={icon} testID={`${testID}-icon`} />}
      Header={
        <Headline
          {...(titleVariant ? { titleVariant } : { size: 'large' })}
          title={title}
          subtitle={link ? undefined : subtitle}
          testID={testID}
        />
      }
      Body={link ? <SafetyLine text={subtitle} link={link} testID={testID} /> : undefined}
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={goBack} analytics={analytics} testID={testID}>
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
    />
  );
}

type SafetyLineProps = { text: string; link: NonNullable<Result['link']>; testID: string };

function SafetyLine({ text, link, testID }: SafetyLineProps) {
  const openLink = useOpenLink();
  return (
    <Text
      variant="title-m-regular"
      color="contentSecondary"
      textAlign="center"
      marginHorizontal="xxl"
      testID={`${testID}-subtitle-text`}
    >
      {text}{' '}
      <InlineLink
        underline={false}
        onPress={() => openLink(config.VANTU_KEEP_YOUR_ACCOUNT_SAFE_PASSCODE_URL)}
        analytics={link.analytics}
        testID={`${testID}-subtitle`}
      >
        {link.text}
      </InlineLink>
      {templateTs1('dot')}
    </Text>
  );
}

export const IVRIdentificationVerifiedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationVerifiedTitle')}
    titleVariant="title-xxl-bold-corvel"
    subtitle={templateTs1('customerSupportIVRVerificationVerifiedSubtitle')}
    icon="GenericCheckCircle"
    analytics={['IVRIdentificationVerifiedDone']}
    testID="ivr-identification-verified-screen"
  />
);

export const IVRIdentificationNotVerifiedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationNotVerifiedTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationNotVerifiedSubtitle')}
    link={{
      text: templateTs1('customerSupportIVRVerificationNotVerifiedSubtitleLink'),
      analytics: ['IVRIdentificationNotVerifiedKeepYourAccountSafe'],
    }}
    icon="GenericShieldLock"
    analytics={['IVRIdentificationNotVerifiedDone']}
    testID="ivr-identification-not-verified-screen"
  />
);

export const IVRIdentificationTimeoutScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationTimeoutTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationTimeoutSubtitle', { phoneNumber })}
    link={{
      text: templateTs1('customerSupportIVRVerificationTimeoutSubtitleLink'),
      analytics: ['IVRIdentificationTimeoutKeepYourAccountSafe'],
    }}
    icon="AccountSupport"
    analytics={['IVRIdentificationTimeoutDone']}
    testID="ivr-identification-timeout-screen"
  />
);

export const IVRIdentificationAlreadyRespondedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationAlreadyRespondedTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationAlreadyRespondedSubtitle', {
      phoneNumber,
    })}
    icon="AccountSupport"
    analytics={['IVRIdentificationAlreadyRespondedDone']}
    testID="ivr-identification-already-responded-screen"
  />
);
