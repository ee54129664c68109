import { createContext } from 'react';
import type { PopoverContent, PopoverInfo, TourPayload } from './popoverTypes';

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
