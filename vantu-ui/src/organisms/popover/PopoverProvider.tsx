import { createContext, type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import type { PopoverOverlay } from './PopoverOverlay';
import type { PopoverContent, PopoverInfo, TourPayload } from './popoverTypes';
import { usePopoverTour } from './usePopoverTour';

interface PopoverEngine {
  /** The page is shaded for a popover. */
  popoverModalActive: boolean;
  /** The tour waits for this popover's element to be measured. */
  willBeActive: (popoverId: string) => boolean;
  isActive: (popoverId: string) => boolean;
  calculateAndShowPopover: (info: PopoverInfo, content: PopoverContent) => void;
  startTour: (tour: TourPayload) => void;
  /** Ends a tour whose element can't be pointed at. */
  exitTour: () => void;
}

export const PopoverContext = createContext<PopoverEngine>({
  popoverModalActive: false,
  willBeActive: () => false,
  isActive: () => false,
  calculateAndShowPopover: () => {},
  startTour: () => {},
  exitTour: () => {},
});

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
