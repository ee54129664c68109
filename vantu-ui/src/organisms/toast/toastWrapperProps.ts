import type { ReactNode } from 'react';

export interface ToastWrapperProps {
  id: string;
  /** What a tap does. */
  onClose: () => void;
  /** What an upward swipe does, where `swipeEnabled` allows one. */
  onDismiss: () => void;
  swipeEnabled?: boolean;
  testID?: string;
  children: ReactNode;
}
