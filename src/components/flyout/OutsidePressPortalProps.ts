import type { ReactNode } from 'react';

export interface OutsidePressPortalProps {
  /** What the screen reader calls what lies above the screen. */
  accessibilityLabel: string;
  onOutsidePress: () => void;
  children: ReactNode;
}
