import { useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { useImperativeAccessibilityAnnouncement } from '../../accessibility/AnnouncementContext';
import { focusHeading, isFocusLost } from '../../accessibility/focusHeading.web';
import { moveFocus } from '../../accessibility/moveFocus.web';
import { prefersReducedMotion } from '../../motion/prefersReducedMotion';
import {
  IsNewestToastContext,
  joinTexts,
  MOVE_MS,
  type ToastPlaceProps,
  ToastStackContext,
} from './toastStack';

/** The browser moves the toast by itself. It is heard, and leaves the focus where the customer is at work. */
export function ToastPlace({ id, header, subheader, children }: ToastPlaceProps) {
  const { topOf, measure } = useContext(ToastStackContext);
  const isNewest = useContext(IsNewestToastContext);
  const ref = useRef<HostInstance>(null);
  const announce = useImperativeAccessibilityAnnouncement();
  const text = joinTexts(header, subheader);
  useEffect(() => announce(text, 'polite'), [announce, text]);

  // Whoever has gone to it by keyboard returns when it goes.
  useLayoutEffect(() => {
    const { activeElement: focusedBefore, body } = document;
    const toast = ref.current as unknown as HTMLElement;
    return () => {
      if (!toast.contains(document.activeElement)) return;
      if (focusedBefore !== body) moveFocus(focusedBefore as never);
      if (isFocusLost()) focusHeading();
    };
  }, []);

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
