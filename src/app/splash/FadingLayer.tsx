import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

const FADE_MS = 300;

type Props = PropsWithChildren<{ isVisible: boolean; delayMs?: number; zIndex?: number }>;

/** Covers the screen, and fades when it isn't wanted any more. */
export function FadingLayer({ isVisible, delayMs = 0, zIndex, children }: Props) {
  const opacity = useRef(new Animated.Value(1)).current;
  const [isMounted, setIsMounted] = useState(isVisible);

  useEffect(() => {
    if (isVisible) {
      opacity.setValue(1);
      setIsMounted(true);
      return;
    }
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: delayMs,
      duration: FADE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(() => setIsMounted(false));
    return () => fade.stop();
  }, [isVisible, delayMs, opacity]);

  if (!isMounted) return null;
  return (
    <Animated.View
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity, zIndex }]}
    >
      {children}
    </Animated.View>
  );
}
