import {
  type NavigationProp,
  type StaticScreenProps,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  selectSavingPocketApyMaxConstant,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditBuilderCommandTrackSawInfoMutation } from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import type { CreditBuilderOnboardingRoutes } from '../routes';
import { useStartCreditBuilder } from './useStartCreditBuilder';
import './strings';

const TEST_ID = 'credit-builder-onboarding-interstitial';

type Props = StaticScreenProps<CreditBuilderOnboardingRoutes['OnboardingCreditBuilderScreen']>;

/** Says what a credit builder account brings, and leads whoever can have one to it. */
export function OnboardingCreditBuilderScreen({ route: { params } }: Props) {
  const { navigate } = useNavigation<NavigationProp<CreditBuilderOnboardingRoutes>>();
  const { start, isBusy, buttonText } = useStartCreditBuilder();
  useReport(params);
  return (
    <ModularInterstitial
      product="CreditBuilder"
      HeaderIllustration={<Picture />}
      Header={
        <Headline
          size="large"
          title={templateTs1('creditBuilderInterstitialTitle')}
          subtitle={templateTs1('creditBuilderInterstitialSubtitle')}
          testID={TEST_ID}
        />
      }
      Body={<BulletPlatter items={useBenefits()} testID={`${TEST_ID}-bullet-platter`} />}
      Disclaimer={
        <Disclaimer testID={TEST_ID}>
          <InlineLink
            color="contentTertiary"
            onPress={() => navigate('CreditBuilderHowItWorksScreenV3')}
            testID={`${TEST_ID}-who-can-apply`}
          >
            {templateTs1('creditBuilderInterstitialWhoCanApply')}
          </InlineLink>
        </Disclaimer>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={start}
            loading={isBusy}
            analytics={['ActivateCreditBuilderConfirm']}
            testID={TEST_ID}
          >
            {buttonText}
          </PrimaryButton>
          <TertiaryButton
            onPress={() => navigate('CreditBuilderHowItWorksScreenV5')}
            analytics={['ActivateCreditBuilderHowItWorks']}
            testID={TEST_ID}
          >
            {templateTs1('creditBuilderInterstitialHowItWorks')}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

const PICTURE_SIDE = 140;

/** On a short window what the offer says comes first. */
function Picture() {
  const side = Math.min(PICTURE_SIDE, useWindowDimensions().height * 0.16);
  return (
    <Box alignItems="center" aria-hidden>
      <ThemedImage
        source={require('../../../../assets/images/creditBuilder/creditBuilder.png')}
        width={side}
        height={side}
      />
    </Box>
  );
}

function useBenefits() {
  useGetConstantsQuery();
  const rate = useAppSelector(selectSavingPocketApyMaxConstant);
  const apy = rate ? templateTs1('creditBuilderInterstitialApy', { apy: rate }) : '';
  const benefits = [
    ['One', 'GenericUpArrowCircle'],
    ['Two', 'GenericRewardsBadge'],
    ['Three', 'CashControlVantuToVantu'],
    ['Four', 'CardOverdraft'],
    ['Five', 'GenericNoFees'],
  ] as const;
  return benefits.map(([number, name], index) => ({
    id: `bullet-platter-item-${index}`,
    testID: `${TEST_ID}-${index}-cell`,
    title: templateTs1(`creditBuilderInterstitialValueProp${number}`, { apy }),
    icon: { name },
  }));
}

/** Others stop telling of the product to whoever has seen this. */
function useReport(params: Props['route']['params']) {
  const [track] = useCreditBuilderCommandTrackSawInfoMutation();
  const report = useLatestRef(() => {
    const { hostScreen, isValueProp } = params ?? {};
    void track({ metadata: { host_screen: hostScreen, is_value_prop: isValueProp } });
  });
  useEffect(() => report.current(), [report]);
}
