import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PasscodeBox, type PasscodeLook } from './PasscodeBox';

interface PasscodeOverlayProps extends PasscodeLook {
  opacity: Animated.Value;
  variant: 'filled' | 'masked';
  children: ReactNode;
}

/** Lies exactly over its box and leaves the touches to it. */
export const PasscodeOverlay = ({ opacity, ...box }: PasscodeOverlayProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, styles.untouchable, { opacity }]}>
    <PasscodeBox {...box} width="100%" height="100%" />
  </Animated.View>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
