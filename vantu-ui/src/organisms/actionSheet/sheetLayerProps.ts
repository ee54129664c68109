import type { ReactNode } from 'react';
import type { LayerState } from '../../overlay/useLayerState';

export interface SheetLayerProps {
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  /** While the sheet leaves, presses beside it already reach the page, as do keys. */
  state: LayerState;
  accessibilityLabel?: string;
  children: ReactNode;
}
