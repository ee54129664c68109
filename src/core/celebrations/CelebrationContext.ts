import { createContext } from 'react';
import type { Milestone } from '@/core/milestones/endpoints';
import type { Celebration } from './Celebration';

export interface MilestoneCelebration {
  milestone: Milestone;
  testID?: string;
  /** Takes the place of what the milestone says. */
  customParams?: Partial<Celebration>;
}

interface CelebrationService {
  show: (celebration: Celebration) => void;
  /** Tells whether the milestone has a celebration; if not, the caller thanks in its own way. */
  showFromMilestone: (milestone: MilestoneCelebration) => boolean;
  /** Closes what a screen celebrates. */
  close: (screen: string) => void;
}

export const CelebrationContext = createContext<CelebrationService>({
  show: () => {},
  showFromMilestone: () => false,
  close: () => {},
});
