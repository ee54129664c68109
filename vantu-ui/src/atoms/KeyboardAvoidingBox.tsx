import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useThemedWindowDimensions } from '../hooks/useThemedWindowDimensions';
import { isIOS } from '../utils/platform';

interface KeyboardAvoidingBoxProps {
  /** What stands above the box, down from the window's top. */
  headerHeight?: number;
  children?: ReactNode;
}

/** Holds a screen's content and footer above the keyboard; Android makes the room by itself. */
export function KeyboardAvoidingBox({ headerHeight = 0, children }: KeyboardAvoidingBoxProps) {
  const { width } = useThemedWindowDimensions();
  return (
    <KeyboardAvoidingView
      enabled={isIOS}
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={{ flex: 1, width }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
