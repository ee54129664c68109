import { checkVersionInRange } from '@/core/device/appVersion';
import {
  formatCelebrationButtonForAnalytics,
  mapConfettiType,
  mapProductType,
} from '@/core/milestones/celebrationMapping';
import type { Milestone } from '@/core/milestones/endpoints';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import type { Celebration } from './useCelebration';

/** An older app may lack what the milestone celebrates. */
export const isAppTooOldFor = ({ metadata }: Milestone): boolean =>
  Boolean(metadata?.minAppVersion) &&
  !checkVersionInRange({
    currentVersion: getAppVersionNumber(),
    minVersion: metadata?.minAppVersion,
  });

/** What to show for a milestone; nothing for one that was celebrated or has no celebration. */
export function celebrationFromMilestone(milestone: Milestone): Celebration | undefined {
  const { name, metadata, is_celebrated, milestone_id } = milestone;
  if (is_celebrated || !metadata?.title || isAppTooOldFor(milestone)) return undefined;
  const mainButton = metadata.buttonText ?? templateTs1('done');
  return {
    eventName: name,
    confettiType: mapConfettiType(metadata.confettiType),
    showConfetti: true,
    milestoneIdentifiers: { milestone_id },
    dialogContent: {
      title: metadata.title,
      body: metadata.subtitle,
      icon: 'GenericRewardsBadge',
      product: mapProductType(metadata.productType),
      mainButton,
      mainButtonAnalytics: [
        'CelebratoryScreenCTA',
        {
          CelebratoryEvent: name,
          CelebratoryScreenButton: formatCelebrationButtonForAnalytics(mainButton),
        },
      ],
    },
  };
}
