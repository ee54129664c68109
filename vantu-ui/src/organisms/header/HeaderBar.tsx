import { lazy, type ReactNode, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';

/** Only few headers move, and the animation library is large. */
const AnimatedHeaderBar = lazy(() =>
  import('./AnimatedHeaderBar').then((module) => ({ default: module.AnimatedHeaderBar })),
);

interface HeaderBarProps extends Omit<BoxProps, 'style' | 'ref'> {
  animatedStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function HeaderBar({ animatedStyle, ...box }: HeaderBarProps) {
  if (!animatedStyle) return <Box {...box} />;
  return (
    <Suspense fallback={<Box {...box} />}>
      <AnimatedHeaderBar {...box} style={animatedStyle} />
    </Suspense>
  );
}
