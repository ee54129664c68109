import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

const SIDE = 24;
const SPRING = {
  toValue: 1,
  mass: 1,
  damping: 15,
  stiffness: 300,
  overshootClamping: false,
  restDisplacementThreshold: 0.01,
  restSpeedThreshold: 2,
  useNativeDriver: Platform.OS !== 'web',
};

type FireIconProps = { delay?: number; testID: string };

/** Marks something that earns points. */
export function FireIcon({ delay = 600, testID }: FireIconProps) {
  const { colors } = useDesignTheme();
  const isStill = useReducedMotion();
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill) {
      scale.setValue(1);
      return undefined;
    }
    const growth = Animated.spring(scale, { ...SPRING, delay });
    growth.start();
    return () => growth.stop();
  }, [scale, delay, isStill]);
  return (
    <Box width={SIDE} height={SIDE} testID={`${testID}-container`}>
      <Animated.View
        style={{
          width: SIDE,
          height: SIDE,
          borderRadius: SIDE / 2,
          backgroundColor: colors.greenXDark,
          transform: [{ scale }],
        }}
        testID={`${testID}-circle`}
      >
        <VANTUIcon
          name="CashControlPointsFire"
          size="l"
          color="productPointsPrimary"
          testID={testID}
        />
      </Animated.View>
    </Box>
  );
}
