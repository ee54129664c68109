import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { useStaysForExit } from 'vantu-ui/overlay/overlayMotion';

const FADE_MS = 300;

type Props = PropsWithChildren<{ isVisible: boolean; delayMs?: number; zIndex?: number }>;

/** Covers the screen, and fades when it isn't wanted any more. */
export function FadingLayer({ isVisible, delayMs = 0, zIndex, children }: Props) {
  const isPresent = useStaysForExit(isVisible, delayMs + FADE_MS);
  const opacity = useGlide(
    isVisible ? 1 : 0,
    isVisible ? { durationMs: 0 } : { durationMs: FADE_MS, delayMs },
  );
  if (!isPresent) return null;
  return (
    <Animated.View
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity, zIndex }]}
    >
      {children}
    </Animated.View>
  );
}
