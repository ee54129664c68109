import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { GradientView } from '../atoms/GradientView';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';
import { type ShimmerProps, SWEEP_DURATION_MS, SWEEP_GRADIENT } from './sweep';

const sweep = (frames: Record<string, object>) =>
  ({
    animationKeyframes: [frames],
    animationDuration: `${SWEEP_DURATION_MS}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as ViewStyle;

const at = (position: string) => ({ transform: `translateX(${position})` });

const styles = StyleSheet.create({
  oneWay: sweep({ '0%': at('-100%'), '100%': at('100%') }),
  reverted: sweep({ '0%': at('-100%'), '50%': at('100%'), '100%': at('-100%') }),
});

/** The browser moves the band by itself; a head start from the page's clock keeps all in step. */
export function Shimmer({ colors, reverted }: ShimmerProps) {
  const [headStart] = useState(
    () => ({ animationDelay: `${-(performance.now() % SWEEP_DURATION_MS)}ms` }) as ViewStyle,
  );
  if (prefersReducedMotion()) return null;
  return (
    <GradientView
      style={[StyleSheet.absoluteFill, reverted ? styles.reverted : styles.oneWay, headStart]}
      colors={colors}
      {...SWEEP_GRADIENT}
    />
  );
}
