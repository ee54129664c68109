import type { ReactElement } from 'react';

/** Lower is more urgent. */
export const BannerPriority = {
  FEATURE_UNAVAILABLE: 0,
  UNUSUAL_ACTIVITY: 1,
  POINTS_UNAVAILABLE: 2,
  CASH_ADVANCE_DELINQUENT: 3,
} as const;
export type BannerPriority = (typeof BannerPriority)[keyof typeof BannerPriority];

export type BannerCandidate = { priority: BannerPriority; show: boolean; component: ReactElement };

/** Of several as urgent as each other, the first. */
export const getHighestPriorityBanner = (
  candidates: BannerCandidate[],
): BannerCandidate | undefined =>
  candidates.filter(({ show }) => show).sort((a, b) => a.priority - b.priority)[0];
