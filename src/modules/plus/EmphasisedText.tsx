import { useEffect, useState } from 'react';
import { Animated, Text } from 'react-native';
import { prefersReducedMotion } from 'vantu-ui/utils/prefersReducedMotion';

const DELAY_MS = 1000;
const DURATION_MS = 300;

type EmphasisedTextProps = { from: string; to: string; children: string };

/** Words within a text that take on another colour once people have begun to read. */
export function EmphasisedText({ from, to, children }: EmphasisedTextProps) {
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

const AnimatedText = Animated.createAnimatedComponent(Text);
