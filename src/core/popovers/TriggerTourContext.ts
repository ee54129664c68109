import { createContext } from 'react';

interface TourTrigger {
  triggerTour: (productType: string) => Promise<void>;
  /** The popovers on the page, in the order in which a tour would show them. */
  getApplicableTourPopovers: () => readonly string[];
}

export const TriggerTourContext = createContext<TourTrigger>({
  triggerTour: async () => {},
  getApplicableTourPopovers: () => [''],
});
