import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface CelebrationDialogContent {
  title: string;
  body?: string;
  icon?: IconName;
  product?: ProductName;
  mainButton: string;
  mainButtonAnalytics?: AnalyticsPair;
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
}
