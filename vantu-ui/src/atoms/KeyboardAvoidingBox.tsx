import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useThemedWindowDimensions } from '../hooks/useThemedWindowDimensions';

interface KeyboardAvoidingBoxProps {
  /** What stands above the box, down from the window's top. */
  headerHeight?: number;
  children?: ReactNode;
}

/** Holds a screen's content and footer above the keyboard: a window that reaches from edge to edge keeps its height. */
export function KeyboardAvoidingBox({ headerHeight = 0, children }: KeyboardAvoidingBoxProps) {
  const { width } = useThemedWindowDimensions();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={{ flex: 1, width }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
