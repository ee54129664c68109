import type { ReactNode } from 'react';

export interface PortalProps {
  /** In browsers the overlay with the higher number lies above the other; on phones the one that came last does. */
  zIndex?: number;
  children: ReactNode;
}
