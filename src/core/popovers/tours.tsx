import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { PopoverContext, PopoverProvider } from 'vantu-ui/organisms/popover/PopoverProvider';
import type { TourPayload } from 'vantu-ui/organisms/popover/popoverTypes';
import type { useMakeLazyGetLDFlags } from '@/core/flags/useLDFlag';

type GetFeatureFlags = ReturnType<typeof useMakeLazyGetLDFlags>;

/** Which popovers a tour shows, and who hears of it. */
export interface TourConfig {
  /** Every popover that tours may show, in the order in which they do. */
  order: readonly string[];
  productTypes: readonly string[];
  maximumPopoversPerShowing: number;
  minimumPopoversPerShowing: number;
  readSeenPopovers: () => Promise<readonly string[]>;
  markTourAsRead: (popoverIds: readonly string[]) => Promise<void>;
  onRemindLater: () => Promise<void>;
  /** Has the last word on the popovers of a tour. */
  customPopoverFilter?: (
    candidates: readonly string[],
    getFeatureFlags: GetFeatureFlags,
  ) => Promise<readonly string[]>;
  /** The tour is over, or there was nothing to show. */
  onCloseTour?: (end?: { closedByChildPressed: boolean }) => Promise<void>;
}

interface PopoverLifecycle {
  mount: (popoverId: string) => void;
  unmount: (popoverId: string) => void;
}

/** Tells tours which popovers are on the page. */
export const PopoverLifecycleContext = createContext<PopoverLifecycle>({
  mount: () => {},
  unmount: () => {},
});

interface TourTrigger {
  triggerTour: (productType: string) => Promise<void>;
  /** The popovers on the page, in the order in which a tour would show them. */
  getApplicableTourPopovers: () => readonly string[];
}

export const TriggerTourContext = createContext<TourTrigger>({
  triggerTour: async () => {},
  getApplicableTourPopovers: () => [''],
});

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

export const useTriggerTour = () => useContext(TriggerTourContext).triggerTour;

export const useGetApplicableTourPopovers = () =>
  useContext(TriggerTourContext).getApplicableTourPopovers();

/** Lets tours show a popover as long as the component is on the page. */
export function useRegisterPopover(popoverId: string) {
  const { mount, unmount } = useContext(PopoverLifecycleContext);
  useEffect(() => {
    mount(popoverId);
    return () => unmount(popoverId);
  }, [popoverId, mount, unmount]);
}

type PopoverExperienceProps = PropsWithChildren<{
  config: TourConfig;
  getFeatureFlags: GetFeatureFlags;
}>;

/** Popovers, and the tours that choose among them. */
export const PopoverExperienceProvider = ({ children, ...tours }: PopoverExperienceProps) => (
  <PopoverProvider>
    <LinkedTourProvider {...tours}>{children}</LinkedTourProvider>
  </PopoverProvider>
);

function LinkedTourProvider(props: PopoverExperienceProps) {
  const { startTour } = useContext(PopoverContext);
  return <TourProvider {...props} showTour={startTour} />;
}
