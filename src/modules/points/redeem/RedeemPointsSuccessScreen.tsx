import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getRedemptionSuccessHeader } from '@/domain/points/pointsTexts';
import { getDollarToPoints } from '@/domain/points/pointsValue';
import type { PointsNavigation, PointsRoutes } from '../routes';

interface RedeemPointsSuccessScreenProps {
  navigation: PointsNavigation;
  route: RouteProp<PointsRoutes, 'RedeemPointsSuccessScreen'>;
}

const TEST_ID = 'redeem-points-success-screen';

/** Says what the points have become. */
export function RedeemPointsSuccessScreen(props: RedeemPointsSuccessScreenProps) {
  const { navigation, route } = props;
  const { transferAmount = 0, redemptionType } = route.params ?? {};
  const { title, subTitle } = getRedemptionSuccessHeader(transferAmount, redemptionType);
  return (
    <Confirmation
      icon="CreditBuilderPopper"
      product="Points"
      title={title}
      subtitle={subTitle}
      footer={
        <Button
          color="productPoints"
          onPress={() => navigation.popTo('PointsScreen')}
          analytics={[
            'RedeemPointsSuccessScreenButton',
            {
              amount: transferAmount,
              redemptionType,
              pointsRedeemed: getDollarToPoints(transferAmount),
            },
          ]}
          testID={`${TEST_ID}-primary-button`}
        >
          {templateTs1('done')}
        </Button>
      }
      testID={TEST_ID}
    />
  );
}
