import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

const HALF_MS = 900;
const TIMES = 2;

/** Lights a card's border up, and again, when it first shows. */
export function BorderGlow({ colors }: { colors: readonly string[] }) {
  const { borderRadius } = useDesignTheme().cardVariants.defaults;
  const [opacity] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: HALF_MS,
        useNativeDriver: Platform.OS !== 'web',
      });
    const glow = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0)]), { iterations: TIMES });
    glow.start();
    return () => glow.stop();
  }, [opacity, isStill]);
  return (
    <Animated.View pointerEvents="none" style={[styles.around, { opacity }]}>
      <GradientBox
        colors={colors}
        useAngle
        angle={120}
        borderRadius={borderRadius + 1}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  around: { position: 'absolute', top: -1, bottom: -1, left: -1, right: -1 },
});
