import { useMemo, useRef, useState } from 'react';
import { ONE_SEC_IN_MS } from '../../utils/timing';
import type { ToastOptions, ToastService } from './ToastContext';

export interface LiveToast extends ToastOptions {
  id: string;
}

const DEFAULT_DURATION_SECONDS = 5;

/** The live toasts in the order shown, and the service that shows and closes them. */
export function useToasts(): [LiveToast[], ToastService] {
  const [toasts, setToasts] = useState<LiveToast[]>([]);
  const lastId = useRef(0);
  const service = useMemo<ToastService>(() => {
    const keep = (isKept: (toast: LiveToast) => boolean) =>
      setToasts((current) => current.filter(isKept));
    const close = (id: string) => keep((toast) => toast.id !== id);
    return {
      show: (options) => {
        const { autoHide = true, delay = 0, duration = DEFAULT_DURATION_SECONDS } = options;
        lastId.current += 1;
        const id = `toast-${lastId.current}`;
        setToasts((current) => [...current, { ...options, id }]);
        if (autoHide) setTimeout(() => close(id), delay + duration * ONE_SEC_IN_MS);
        return id;
      },
      close,
      closeAll: () => setToasts([]),
      closeOnNavStateChange: () => keep((toast) => !toast.closeOnNavigate),
    };
  }, []);
  return [toasts, service];
}
