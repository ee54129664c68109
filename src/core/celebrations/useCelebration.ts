import { createContext, useContext } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { Milestone } from '@/core/milestones/endpoints';

export interface CelebrationDialogContent {
  title: string;
  body?: string;
  icon?: IconName;
  product?: ProductName;
  mainButton: string;
  mainButtonAnalytics?: AnalyticsPair;
  /** What the main button does first. It is busy meanwhile, and the celebration stays. */
  mainButtonTask?: () => Promise<unknown>;
  onMainButtonPress?: () => void;
  /** Shows a second button below the main one. */
  linkButton?: string;
  linkButtonAnalytics?: AnalyticsPair;
  onLinkButtonPress?: () => void;
  onClosePress?: () => void;
  testID?: string;
}

export interface Celebration {
  dialogContent: CelebrationDialogContent;
  /** What is celebrated, for analytics. */
  eventName: string;
  confettiType?: ConfettiType;
  showConfetti?: boolean;
  /** The milestone to mark celebrated once this shows. */
  milestoneIdentifiers?: { milestone_id: string };
  /** Whose turn it takes. Without it, that of the screen in view, which isn't known yet while one opens. */
  screen?: string;
}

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

export const useCelebration = () => useContext(CelebrationContext);
