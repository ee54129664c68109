import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const PointsUnavailableBulletin = () => (
  <Bulletin
    header={templateTs1('bankingFeatureUnavailableBannerHeader')}
    subheader={templateTs1('pointsUnavailableBulletinSubtext')}
    icon="GenericInfo"
    product="Points"
    analytics={['PointsUnavailableBulletin']}
    marginBottom="m"
    testID="points-unavailable-bulletin"
  />
);
