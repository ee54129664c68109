import { addStrings } from '@/core/strings/stringTable';

addStrings({
  pointsUnavailableBulletinSubtext: 'Your points can’t be shown just now.',
});
