import type { ReactNode } from 'react';
import type { LayerState } from './useLayerState';

export interface LayerProps {
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  /** While it leaves, presses beside it already reach the page, as do keys. */
  state: LayerState;
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
}
