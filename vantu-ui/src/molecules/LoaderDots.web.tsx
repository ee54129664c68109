/*
 * Draws three round dots in a box three times as wide as high and lets CSS keyframes pulse them.
 * Where reduced motion is preferred, the `pulse` style is left off and the dots stand still.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from '../atoms/Box';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';
import { useDesignTheme } from '../theme/useDesignTheme';
import type { LoaderDotsProps } from './loaderDotsProps';

/**
 * One entry makes one dot and is also its key, so the delays must differ.
 */
const STAGGERS_MS = [0, 130, 260];
const DOT_SHARE = 0.6;

/** The browser moves the dots by itself: they are there at once, without the animation player. */
export function LoaderDots({ size, variant = 'primaryA', testID }: LoaderDotsProps) {
  const { colors } = useDesignTheme();
  // With a `size` of 20, each dot is 12 across in a box 60 wide.
  const side = size * DOT_SHARE;
  const dot = {
    width: side,
    height: side,
    borderRadius: side / 2,
    backgroundColor: colors[variant],
  };
  const motion = prefersReducedMotion() ? undefined : styles.pulse;
  return (
    <Box
      height={size}
      width={size * 3}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-around"
      testID={testID}
    >
      {STAGGERS_MS.map((stagger) => (
        <View
          key={stagger}
          style={[dot, motion, { animationDelay: `${stagger}ms` } as ViewStyle]}
        />
      ))}
    </Box>
  );
}

/**
 * In each round of 1000 ms a dot is down to half its size at 350 ms, back to full at 700 ms, and
 * then rests.
 */
const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [
      {
        '0%': { transform: 'scale(1)' },
        '35%': { transform: 'scale(0.5)' },
        '70%': { transform: 'scale(1)' },
      },
    ],
    animationDuration: '1000ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
