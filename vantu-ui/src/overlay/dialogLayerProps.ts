import type { ReactNode } from 'react';
import type { BackdropVariant } from './ModalLayers';

export interface DialogLayerProps {
  visible: boolean;
  /** What the back button or the Escape key does; without it they do nothing. */
  onRequestClose?: () => void;
  /** What the dialog is about, for the screen reader. */
  accessibilityLabel?: string;
  /** The shade below the dialog; "translucent" unless it brings one of its own. */
  variant?: BackdropVariant;
  /** Leaves the page to a new screen at once instead of fading out. */
  skipExitingAnimation?: boolean;
  zIndex?: number;
  testID?: string;
  children: ReactNode;
}
