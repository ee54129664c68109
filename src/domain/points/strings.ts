import { addStrings } from '@/core/strings/stringTable';

addStrings({
  lifetimeRewardsPointsToast: 'Points earned: ${amount}',
  pointsUnavailableBulletinSubtext: 'Your points can’t be shown just now.',
});
