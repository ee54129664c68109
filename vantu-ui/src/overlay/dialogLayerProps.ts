import type { ReactNode } from 'react';

export interface DialogLayerProps {
  visible: boolean;
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  /** What the dialog is about, for the screen reader. */
  accessibilityLabel?: string;
  zIndex?: number;
  testID?: string;
  children: ReactNode;
}
