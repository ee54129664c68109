import type { ReactNode } from 'react';

export interface SheetLayerProps {
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}
