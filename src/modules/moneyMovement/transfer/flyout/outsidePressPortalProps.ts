import type { ReactNode } from 'react';

export interface OutsidePressPortalProps {
  onOutsidePress: () => void;
  children: ReactNode;
}
