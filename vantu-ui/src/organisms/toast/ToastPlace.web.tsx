import { useContext, useLayoutEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { prefersReducedMotion } from '../../motion/prefersReducedMotion';
import {
  IsNewestToastContext,
  MOVE_MS,
  type ToastPlaceProps,
  ToastStackContext,
} from './toastStack';

/** The browser moves the toast by itself. The newest takes the focus and gives it back when it goes. */
export function ToastPlace({ id, children }: ToastPlaceProps) {
  const { topOf, measure } = useContext(ToastStackContext);
  const isNewest = useContext(IsNewestToastContext);
  const ref = useAccessibilityFocus({ disabled: !isNewest });

  useLayoutEffect(() => {
    const focusedBefore = document.activeElement;
    const toast = ref.current as unknown as HTMLElement;
    return () => {
      if (toast.contains(document.activeElement) && focusedBefore instanceof HTMLElement) {
        focusedBefore.focus({ preventScroll: true });
      }
    };
  }, [ref]);

  return (
    <View
      ref={ref}
      aria-hidden={!isNewest}
      onLayout={({ nativeEvent }) => measure(id, nativeEvent.layout.height)}
      style={[
        { transform: [{ translateY: topOf(id) }] },
        prefersReducedMotion() ? undefined : styles.moving,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  moving: {
    transitionProperty: 'transform',
    transitionDuration: `${MOVE_MS}ms`,
    transitionTimingFunction: 'ease-out',
  } as ViewStyle,
});
