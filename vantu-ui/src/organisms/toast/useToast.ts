import { createContext, useContext } from 'react';
import type { ToastProps } from './Toast';

export interface ToastOptions
  extends Pick<
    ToastProps,
    'header' | 'subheader' | 'isFailure' | 'product' | 'icon' | 'rightIcon'
  > {
  /** Seconds until it hides itself. */
  duration?: number;
  /** Milliseconds until it comes in, for a toast meant for the next screen. */
  delay?: number;
  closeOnNavigate?: boolean;
  /** False keeps it until it is tapped or closed. */
  autoHide?: boolean;
  /** Run by a tap, before the toast closes. Such a toast can also be put away without it. */
  handleBeforeClose?: () => void;
}

export interface ToastService {
  /** Gives the id by which the toast can be closed. */
  show: (options: ToastOptions) => string;
  close: (id: string) => void;
  closeAll: () => void;
  /** Closes the toasts that belong to the screen just left. */
  closeOnNavStateChange: () => void;
}

export const ToastContext = createContext<ToastService>({
  show: () => '',
  close: () => {},
  closeAll: () => {},
  closeOnNavStateChange: () => {},
});

/** The way to the short notices that float over the app. */
export const useToast = () => useContext(ToastContext);
