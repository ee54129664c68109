import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { PopoverContext } from './PopoverContext';
import type { PopoverOverlay } from './PopoverOverlay';
import { usePopoverTour } from './usePopoverTour';

/** Shows coach marks over the screens. What it draws them with is loaded for the first tour. */
export function PopoverProvider({ children }: PropsWithChildren) {
  const [Overlay, setOverlay] = useState<typeof PopoverOverlay>();
  const tour = usePopoverTour({ canShow: Overlay !== undefined });
  const fail = useEffectEvent(tour.engine.exitTour);

  const isMissing = tour.isRunning && !Overlay;
  useEffect(() => {
    if (!isMissing) return;
    import('./PopoverOverlay').then(
      (module) => setOverlay(() => module.PopoverOverlay),
      () => fail(),
    );
  }, [isMissing]);

  return (
    <PopoverContext value={tour.engine}>
      {children}
      {Overlay ? <Overlay tour={tour} /> : null}
    </PopoverContext>
  );
}
