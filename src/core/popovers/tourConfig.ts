import type { useMakeLazyGetLDFlags } from '@/core/flags/useMakeLazyGetLDFlags';

export type GetFeatureFlags = ReturnType<typeof useMakeLazyGetLDFlags>;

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
