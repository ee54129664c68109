/*
 * Wraps its children in a `GradientBox` that centres them, after turning the gradient's colours
 * into values. Without a `gradient` the children come back bare and the layout props go unused.
 */
import type { ReactNode } from 'react';
import { type GradientColors, isThemeColorKeyArray } from '../theme/gradientColors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { GradientBox, type GradientBoxProps } from './GradientBox';

interface Gradient {
  colors: GradientColors;
  /** Where each colour begins, from 0 to 1. */
  locations?: readonly number[];
  /** Degrees. */
  angle?: number;
  useAngle?: boolean;
}

type Props = Omit<GradientBoxProps, 'colors' | 'locations' | 'angle' | 'useAngle'> & {
  gradient?: Gradient;
  children?: ReactNode;
};

/** Draws what it holds on a gradient, where there is one. */
export function LinearGradientBackground({ gradient, children, ...layout }: Props) {
  // Read before the early return, so the hook runs with or without a gradient.
  const theme = useDesignTheme();
  if (!gradient) return children;
  const { colors, angle = 135, useAngle = true } = gradient;
  // Takes a gradient's name, a list of theme keys or a list of ready values. Without `locations`,
  // four colours begin at 0, 0.25, 0.5 and 0.75.
  const values =
    typeof colors === 'string'
      ? theme.gradients[colors]
      : isThemeColorKeyArray(colors)
        ? colors.map((key) => theme.colors[key])
        : colors;
  return (
    <GradientBox
      flexDirection="column"
      alignItems="center"
      justifyContent="center"
      {...layout}
      colors={values}
      locations={gradient.locations ?? values.map((_, index) => index / values.length)}
      angle={angle}
      useAngle={useAngle}
    >
      {children}
    </GradientBox>
  );
}
