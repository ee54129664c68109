import { type PropsWithChildren, useMemo, useState } from 'react';
import type { TourPayload } from 'vantu-ui/organisms/popover/popoverTypes';
import { PopoverLifecycleContext } from './PopoverLifecycleContext';
import { TriggerTourContext } from './TriggerTourContext';
import type { GetFeatureFlags, TourConfig } from './tourConfig';

type TourProviderProps = PropsWithChildren<{
  config: TourConfig;
  showTour: (tour: TourPayload) => void;
  getFeatureFlags: GetFeatureFlags;
}>;

/** Decides which of the popovers on the page the customer is shown. */
export function TourProvider({ children, config, showTour, getFeatureFlags }: TourProviderProps) {
  const [mounted] = useState(() => new Set<string>());
  const lifecycle = useMemo(
    () => ({
      mount: (popoverId: string) => void mounted.add(popoverId),
      unmount: (popoverId: string) => void mounted.delete(popoverId),
    }),
    [mounted],
  );

  const getApplicableTourPopovers = () => config.order.filter((id) => mounted.has(id));

  const triggerTour = async (productType: string) => {
    const { customPopoverFilter, onCloseTour, markTourAsRead, onRemindLater } = config;
    const candidates = getApplicableTourPopovers();
    const seen = await config.readSeenPopovers();
    const unseen = candidates
      .filter((id) => !seen.includes(id))
      .slice(0, config.maximumPopoversPerShowing);
    const tourPopovers = customPopoverFilter
      ? await customPopoverFilter(unseen, getFeatureFlags)
      : unseen;
    const markShownAsRead = () => markTourAsRead([...seen, ...unseen]);

    if (tourPopovers.length < config.minimumPopoversPerShowing) {
      void markShownAsRead();
      void onCloseTour?.();
      return;
    }
    showTour({
      productType,
      tourPopovers,
      onCompleteTour: markShownAsRead,
      onDismissTour: () => markTourAsRead(candidates),
      onRemindLater,
      onCloseTour: onCloseTour ?? (() => {}),
    });
  };

  return (
    <PopoverLifecycleContext value={lifecycle}>
      <TriggerTourContext value={{ triggerTour, getApplicableTourPopovers }}>
        {children}
      </TriggerTourContext>
    </PopoverLifecycleContext>
  );
}
