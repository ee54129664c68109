import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useImperativeAccessibilityAnnouncement } from '../../accessibility/AnnouncementContext';
import { moveFocus } from '../../accessibility/moveFocus.web';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { prefersReducedMotion } from '../../motion/prefersReducedMotion';
import {
  IsNewestToastContext,
  MOVE_MS,
  type ToastPlaceProps,
  ToastStackContext,
} from './toastStack';

/** Whoever types or answers a dialog hears of the toast and keeps the focus. */
const isAtWork = () =>
  Boolean(document.activeElement?.matches('input, textarea, [aria-modal=true] *'));

/** The browser moves the toast by itself. The newest takes the focus and gives it back when it goes. */
export function ToastPlace({ id, children }: ToastPlaceProps) {
  const { topOf, measure } = useContext(ToastStackContext);
  const isNewest = useContext(IsNewestToastContext);
  const [isOnlyHeard] = useState(isAtWork);
  const ref = useAccessibilityFocus({ disabled: !isNewest || isOnlyHeard });
  const announce = useImperativeAccessibilityAnnouncement();

  useEffect(() => {
    const toast = ref.current as unknown as HTMLElement;
    if (isOnlyHeard) announce(toast.textContent, 'polite');
  }, [announce, isOnlyHeard, ref]);

  useLayoutEffect(() => {
    const focusedBefore = document.activeElement;
    const toast = ref.current as unknown as HTMLElement;
    return () => {
      if (toast.contains(document.activeElement) && focusedBefore instanceof HTMLElement) {
        moveFocus(focusedBefore as never);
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
