import { useRef, useState } from 'react';
import { type ToastOptions, useToast } from 'vantu-ui/organisms/toast/useToast';

/** Makes one change at a time, and says so once it is made. The request tells of a failure. */
export function useConfirmedChange() {
  const { show } = useToast();
  const [isBusy, setIsBusy] = useState(false);
  // Known at once, where a second press comes before the button is drawn busy.
  const isRunning = useRef(false);

  /** Whether it was made. */
  async function change(
    send: () => Promise<{ error?: unknown }>,
    toast: ToastOptions,
  ): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setIsBusy(true);
    const { error } = await send();
    isRunning.current = false;
    setIsBusy(false);
    if (!error) show(toast);
    return !error;
  }
  return { change, isBusy };
}
