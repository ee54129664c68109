import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { type Feature, FeatureCarousel } from '@/components/FeatureCarousel';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const PICTURES = {
  account: require('../../../../assets/images/creditBuilder/creditBuilder.png'),
  jar: require('../../../../assets/images/crossSell/autosave.webp'),
  report: require('../../../../assets/images/crossSell/taxRefund.webp'),
  score: require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreWelcome.webp'),
  umbrella: require('../../../../assets/images/crossSell/overdraft.webp'),
  coins: require('../../../../assets/images/crossSell/cashCoins.webp'),
};

/** Who can open an account, with the small print on what counts as a direct deposit. */
export const CreditBuilderHowItWorksScreenV3 = () => (
  <InfoPage
    features={[
      {
        picture: PICTURES.jar,
        title: templateTs1('creditBuilderOnboardingHowItWorksV3Beat1Title'),
        text: templateTs1('creditBuilderOnboardingHowItWorksV3Beat1Subtitle'),
      },
      {
        picture: PICTURES.report,
        title: templateTs1('creditBuilderOnboardingHowItWorksV3Beat2Title'),
        text: templateTs1('creditBuilderOnboardingHowItWorksV3Beat2Subtitle'),
      },
    ]}
    titleFirst
    testID="credit-builder-how-it-works-v3"
  >
    <SmallPrint testID="credit-builder-program-info">
      {templateTs1('onboardingCreditBuilderHiddenDisclaimer')}
      <SmallLink
        label={templateTs1('onboardingCreditBuilderHiddenDisclaimerLink')}
        url={config.CREDIT_BUILDER_ONBOARDING_DIRECT_DEPOSIT_URL}
        analytics="OnboardingCreditBuilderHiddenDisclaimerLink"
        testID="onboardingCreditBuilderHiddenDisclaimerLink"
      />
      {templateTs1('onboardingCreditBuilderHiddenDisclaimerPart2')}
    </SmallPrint>
  </InfoPage>
);

const STEPS = [
  ['Account', 'account'],
  ['Pay', 'jar'],
  ['Report', 'report'],
  ['Score', 'score'],
  ['Stop', 'umbrella'],
  ['Back', 'coins'],
] as const;

/** From opening the account to the money that comes back. */
export function CreditBuilderHowItWorksScreenV5() {
  useGetConstantsQuery();
  const deposits = useAppSelector(selectMinMonthlyDDFormatted);
  const balance = useAppSelector(selectMinMonthlyBalanceFormatted);
  return (
    <InfoPage
      features={STEPS.map(([step, picture]) => ({
        picture: PICTURES[picture],
        title: templateTs1(`creditBuilderHowItWorks${step}Title`),
        text: templateTs1(`creditBuilderHowItWorks${step}Text`),
      }))}
      testID="credit-builder-how-it-works-v5"
    >
      <SmallPrint testID="credit-builder-how-it-works-v5-disclaimer">
        {deposits && balance
          ? `${templateTs1('creditBuilderHowItWorksPlus', { deposits, balance })} `
          : null}
        {templateTs1('creditBuilderHowItWorksAgreement')}
        <SmallLink
          label={templateTs1('creditBuilderHowItWorksAgreementLink')}
          url={config.VANTU_CB_DEPOSIT_AGREEMENT}
          analytics="CreditBuilderHowItWorksAgreement"
          testID="credit-builder-how-it-works-v5-agreement"
        />
        {templateTs1('dot')}
      </SmallPrint>
    </InfoPage>
  );
}

type InfoPageProps = {
  features: Feature[];
  titleFirst?: boolean;
  /** The small print. */
  children: ReactNode;
  testID: string;
};

function InfoPage({ features, titleFirst, children, testID }: InfoPageProps) {
  const { goBack } = useNavigation();
  return (
    <ModularInterstitial
      product="CreditBuilder"
      Body={
        <Box flexGrow={1} justifyContent="center">
          <FeatureCarousel
            features={features}
            titleFirst={titleFirst}
            testID={`${testID}-carousel`}
          />
        </Box>
      }
      Disclaimer={children}
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={goBack} analytics={['CreditBuilderInfoDone']} testID={testID}>
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}

const SmallPrint = ({ children, testID }: { children: ReactNode; testID: string }) => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    textAlign="center"
    marginHorizontal="xxl"
    marginVertical="m"
    testID={testID}
  >
    {children}
  </Text>
);

type SmallLinkProps = { label: string; url: string; analytics: string; testID: string };

const SmallLink = ({ label, url, analytics, testID }: SmallLinkProps) => (
  <InlineLink
    color="contentTertiary"
    onPress={() => openUrlInBrowser(url)}
    analytics={[analytics]}
    testID={testID}
  >
    {label}
  </InlineLink>
);
