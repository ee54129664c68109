import { type PropsWithChildren, useContext } from 'react';
import { PopoverContext } from 'vantu-ui/organisms/popover/PopoverContext';
import { PopoverProvider } from 'vantu-ui/organisms/popover/PopoverProvider';
import { TourProvider } from './TourProvider';
import type { GetFeatureFlags, TourConfig } from './tourConfig';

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
