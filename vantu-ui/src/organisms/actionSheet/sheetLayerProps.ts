import type { ReactNode } from 'react';

export interface SheetLayerProps {
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  /** The sheet is going down: presses beside it already reach the page, as do keys. */
  isLeaving: boolean;
  accessibilityLabel?: string;
  children: ReactNode;
}
