import type { ReactNode } from 'react';

export interface PortalProps {
  /** Of two overlays the one with the higher number lies above. */
  zIndex?: number;
  children: ReactNode;
}
