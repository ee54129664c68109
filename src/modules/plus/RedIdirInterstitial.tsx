import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Text } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { prefersReducedMotion } from 'vantu-ui/motion/prefersReducedMotion';
import {
  BulletPlatter,
  type BulletPlatterItem,
} from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
  selectPlusApy,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface RedIdirInterstitialProps {
  isPlusUser: boolean;
  learnMoreAnalytics: AnalyticsPair;
  /** For customers who can still earn the tier by it. */
  onSetUpDirectDeposit?: () => void;
  Disclaimer?: ReactNode;
  testID: string;
}

/** What the paid tier of the checking account brings. */
export function RedIdirInterstitial(props: RedIdirInterstitialProps) {
  const { isPlusUser, learnMoreAnalytics, onSetUpDirectDeposit, Disclaimer, testID } = props;
  const LearnMoreButton = onSetUpDirectDeposit ? TertiaryButton : PrimaryButton;
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        <LargeIcon name="GenericRewardsBadge" containerHeight={200} testID={`${testID}-picture`} />
      }
      Header={
        <RedIdirHeader
          isPlusUser={isPlusUser}
          minMonthlyAmountDD={useAppSelector(selectMinMonthlyDDFormatted)}
          minMonthlyBalanceDD={useAppSelector(selectMinMonthlyBalanceFormatted)}
          testID={`${testID}-header`}
        />
      }
      Body={<BulletPlatter items={usePlusBenefits(testID)} testID={`${testID}-benefits`} />}
      Disclaimer={Disclaimer}
      Footer={
        <ButtonsContainer>
          {onSetUpDirectDeposit ? (
            <PrimaryButton
              onPress={onSetUpDirectDeposit}
              analytics={['GetPlusSetUpDirectDeposit']}
              testID={`${testID}-direct-deposit`}
            >
              {templateTs1('plusSetUpDirectDeposit')}
            </PrimaryButton>
          ) : null}
          <LearnMoreButton
            onPress={() => openUrlInBrowser(config.VANTU_PLUS_URL)}
            analytics={learnMoreAnalytics}
            testID={testID}
          >
            {templateTs1('learnMore')}
          </LearnMoreButton>
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}

interface RedIdirHeaderProps {
  isPlusUser: boolean;
  /** What keeps the tier for a month, as amounts to read. */
  minMonthlyAmountDD?: string;
  minMonthlyBalanceDD?: string;
  testID: string;
}

function RedIdirHeader(props: RedIdirHeaderProps) {
  const { isPlusUser, minMonthlyAmountDD, minMonthlyBalanceDD, testID } = props;
  const { colors } = useDesignTheme();
  const goals = { depositGoal: minMonthlyAmountDD, balanceGoal: minMonthlyBalanceDD };
  const subtitle = templateTs1(isPlusUser ? 'redIdirSubHeaderPlusUser' : 'redIdirSubHeader', goals);
  return (
    <Headline
      size="large"
      title={
        <>
          {isPlusUser
            ? templateTs1('redIdirHeaderPlusUserBase')
            : templateTs1('redIdirHeaderNonPlusUserBase')}
          <EmphasisedText from={colors.contentPrimary} to={colors.productCashPrimary}>
            {isPlusUser
              ? templateTs1('redIdirHeaderPlusUserAnimated')
              : templateTs1('redIdirHeaderNonPlusUserAnimated')}
          </EmphasisedText>
        </>
      }
      // Nothing is promised while the goals aren't known.
      subtitle={minMonthlyAmountDD && minMonthlyBalanceDD ? subtitle : undefined}
      testID={testID}
    />
  );
}

const DELAY_MS = 1000;
const DURATION_MS = 300;

type EmphasisedTextProps = { from: string; to: string; children: string };

const AnimatedText = Animated.createAnimatedComponent(Text);

/** Words within a text that take on another colour once people have begun to read. */
function EmphasisedText({ from, to, children }: EmphasisedTextProps) {
  const [progress] = useState(() => new Animated.Value(prefersReducedMotion() ? 1 : 0));
  useEffect(() => {
    const change = Animated.timing(progress, {
      toValue: 1,
      delay: DELAY_MS,
      duration: DURATION_MS,
      useNativeDriver: false,
    });
    change.start();
    return () => change.stop();
  }, [progress]);
  const color = progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <AnimatedText allowFontScaling={false} style={{ color }}>
      {children}
    </AnimatedText>
  );
}

function usePlusBenefits(testID: string): BulletPlatterItem[] {
  const apy = useAppSelector(selectPlusApy);
  const savings: BulletPlatterItem = {
    id: 'savings',
    title: templateTs1('plusBenefitSavings', { apy }),
    icon: { name: 'GenericMoney' },
    testID: `${testID}-savings`,
  };
  return [
    ...(apy ? [savings] : []),
    {
      id: 'overdraft',
      title: templateTs1('plusBenefitOverdraft'),
      icon: { name: 'GenericCheckCircle' },
      testID: `${testID}-overdraft`,
    },
    {
      id: 'checks',
      title: templateTs1('plusBenefitChecks'),
      icon: { name: 'CashControlCheckDeposit' },
      testID: `${testID}-checks`,
    },
  ];
}
