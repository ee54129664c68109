import { type ComponentType, useEffect, useState } from 'react';
import { useHasComeToRest } from '@/core/managers/useHasComeToRest';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/loadableScreen';
import { retryAsync } from '@/core/retry/retryAsync';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';

function LateOverlay({ overlay }: { overlay: LoadableScreen<object> }) {
  const hasComeToRest = useHasComeToRest();
  const [Overlay, setOverlay] = useState(() => overlay.component);

  useEffect(() => {
    if (!hasComeToRest) return;
    void retryAsync({
      fn: overlay.load,
      maxRetryCount: Number.POSITIVE_INFINITY,
      delayInMs: FIVE_SEC_IN_MS,
    }).then((loaded) => setOverlay(() => loaded));
  }, [hasComeToRest, overlay]);

  return Overlay ? <Overlay /> : null;
}

/** Something drawn over the screens that the first one can do without: its code comes right after. */
export function lateOverlay(load: () => Promise<ComponentType<object>>) {
  const overlay = loadableScreen(load);
  return () => <LateOverlay overlay={overlay} />;
}
