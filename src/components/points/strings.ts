import { addStrings } from '@/core/strings/stringTable';

addStrings({
  /** Home says it of other features too. */
  bankingFeatureUnavailableBannerHeader: 'Some features are unavailable',
  pointsUnavailableBulletinSubtext: 'Your points can’t be shown right now.',
  pointsBoostButton: 'Your boost',
  pointsPillPopover: 'Your points are here',
});
