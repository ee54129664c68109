import { useContext, useState } from 'react';
import { Animated } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { useGlide } from '../../motion/useGlide';
import {
  IsNewestToastContext,
  MOVE_MS,
  type ToastPlaceProps,
  ToastStackContext,
} from './toastStack';

/** Moves a toast to its place in the stack. The screen reader goes to the newest. */
export function ToastPlace({ id, children }: ToastPlaceProps) {
  const { topOf, measure, textOf } = useContext(ToastStackContext);
  const isNewest = useContext(IsNewestToastContext);
  const ref = useAccessibilityFocus({ disabled: !isNewest });
  // Some readers say it again when it changes.
  const [text] = useState(() => textOf?.(id));
  const translateY = useGlide(topOf(id), { durationMs: MOVE_MS });
  return (
    <Animated.View
      ref={ref}
      accessible
      accessibilityLabel={text}
      aria-hidden={!isNewest}
      onLayout={({ nativeEvent }) => measure(id, nativeEvent.layout.height)}
      style={{ transform: [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
}
