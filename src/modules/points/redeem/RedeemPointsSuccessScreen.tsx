import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
    <ModularInterstitial
      product="Points"
      headerHeight={useHeaderHeight()}
      Body={
        <>
          <LargeIcon
            name="CreditBuilderPopper"
            color="productPointsPrimary"
            marginTop="xxl"
            testID={`${TEST_ID}-icon`}
          />
          <Headline
            titleVariant="title-xxl-bold-corvel"
            title={title}
            subtitle={subTitle}
            testID={`${TEST_ID}-headline`}
          />
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => navigation.popTo('PointsScreen')}
            analytics={[
              'RedeemPointsSuccessScreenButton',
              {
                amount: transferAmount,
                redemptionType,
                pointsRedeemed: getDollarToPoints(transferAmount),
              },
            ]}
            testID={TEST_ID}
          >
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
