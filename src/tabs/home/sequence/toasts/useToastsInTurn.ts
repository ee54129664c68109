import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type ToastOptions, useToast } from 'vantu-ui/organisms/toast/useToast';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

const SECONDS_EACH = 4;

/**
 * Shows toasts one after the other, since together they would cover the balance. Those whose turn
 * hasn't come when the customer leaves the screen wait for their return.
 */
export function useToastsInTurn() {
  const toast = useToast();
  const isFocused = useIsFocused();
  const [waiting, setWaiting] = useState<ToastOptions[]>([]);
  const [isShowing, setIsShowing] = useState(false);

  const [next] = waiting;
  const show = useEffectEvent((options: ToastOptions) => {
    toast.show({ ...options, duration: SECONDS_EACH });
    setWaiting((all) => all.slice(1));
    setIsShowing(true);
  });
  useEffect(() => {
    if (next && isFocused && !isShowing) show(next);
  }, [next, isFocused, isShowing]);
  useEffect(() => {
    if (!isShowing) return;
    const timer = setTimeout(() => setIsShowing(false), SECONDS_EACH * ONE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [isShowing]);

  return (toasts: ToastOptions[]) => setWaiting((all) => [...all, ...toasts]);
}
