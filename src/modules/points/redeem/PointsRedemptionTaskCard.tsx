import { useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { TaskCarouselCell } from 'vantu-ui/molecules/Task';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPointsLedgerSummaryQuery } from '@/domain/points/pointsApi';
import { POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import type { PointsNavigation } from '../routes';
import './strings';

const TEST_ID = 'points-redemption-task';

/** Shows those who never redeemed points how it's done, once they have enough. */
export function PointsRedemptionTaskCard() {
  const { navigate } = useNavigation<PointsNavigation>();
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  if (!useIsFirstRedemptionNext()) return null;
  return (
    <TaskCarouselCell
      header={templateTs1('redeemPointsTaskHeader')}
      subheader={templateTs1('redeemPointsTaskSubheader')}
      width={width - 2 * spacing.gutter}
      leftIcon={
        <CircleWell color="productPointsDark" testID={`${TEST_ID}-icon-well`}>
          <VANTUIcon
            name="GenericPlay"
            size="sxl"
            color="productPointsExtraLight"
            testID={`${TEST_ID}-icon`}
          />
        </CircleWell>
      }
      onPress={() => navigate('HowToRedeemPointsInterstitial', { isModal: true })}
      analytics={['PointsRedemptionTask']}
      product="Points"
      testID={`${TEST_ID}-cell`}
    />
  );
}

/** Those with the credit card know it from there. */
function useIsFirstRedemptionNext(): boolean {
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const hasCreditCard = useAppSelector(selectIsCreditCardUser);
  const isOn = useBooleanFlag('user-can-view-redeem-how-to-task');
  const { data } = useGetPointsLedgerSummaryQuery({ userId });
  const { available_balance = 0, lifetime_redeemed_balance = 0 } = data ?? {};
  return (
    available_balance >= POINTS_MIN_REDEMPTION_AMOUNT &&
    lifetime_redeemed_balance === 0 &&
    hasChecking &&
    !hasCreditCard &&
    isOn === true
  );
}
