import { useEffect, useState } from 'react';
import { Animated, Text } from 'react-native';
import { prefersReducedMotion } from 'vantu-ui/motion/prefersReducedMotion';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface RedIdirHeaderProps {
  isPlusUser: boolean;
  /** What keeps the tier for a month, as amounts to read. */
  minMonthlyAmountDD?: string;
  minMonthlyBalanceDD?: string;
  testID: string;
}

export function RedIdirHeader(props: RedIdirHeaderProps) {
  const { isPlusUser, minMonthlyAmountDD, minMonthlyBalanceDD, testID } = props;
  const { colors } = useDesignTheme();
  const goals = { depositGoal: minMonthlyAmountDD, balanceGoal: minMonthlyBalanceDD };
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
      subtitle={
        isPlusUser
          ? templateTs1('redIdirSubHeaderPlusUser', goals)
          : templateTs1('redIdirSubHeader', goals)
      }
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
