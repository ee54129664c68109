/*
 * Puts an info icon in the navigation header that opens one of two screens about points, the
 * carousel when its flag is on and the plain explainer otherwise.
 */
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsNavigation } from '../routes';
import '../strings';

/** Leads to how points are earned. */
export function PointsIconNavButton({ navigation }: { navigation: PointsNavigation }) {
  // Read on render, so the target is settled before the press.
  const hasCarousel = useBooleanFlag('user-can-view-rewards-info-carousel');
  return (
    <NavigationHeaderAction
      icon="GenericLocalInfo"
      accessibilityLabel={templateTs1('pointsInfoButton')}
      onPress={() =>
        navigation.navigate(hasCarousel ? 'RewardsInfoCarouselScreen' : 'PointsExplainerScreen')
      }
      analytics={['PointsExplainerButton']}
      testID="points-info-icon"
    />
  );
}
