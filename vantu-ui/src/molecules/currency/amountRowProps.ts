import type { ReactNode } from 'react';

export interface AmountRowProps {
  /** The characters are read as one. */
  accessibilityLabel: string;
  children: ReactNode;
}
