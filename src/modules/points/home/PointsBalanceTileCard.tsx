/*
 * Shows the balance card of the points home, with a button whose role depends on the state of the
 * balance and on what the customer owns. Someone with checking or a credit card gets the sheet for
 * choosing where to redeem, and anyone else gets a sheet that offers an account. Both sheets use
 * the same ref and only one is rendered, so a single `openSheet` serves either. If the balance
 * couldn't be read, the button tries again instead.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { BankCard } from '@/components/productCards/BankCard';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
} from '@/core/enrollments/enrollmentSelectors';
import { toCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { getPointsPillValue } from '@/domain/points/pointsTexts';
import { getPointsToDollar, POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import { AutoRedemptionCell } from '../redeem/AutoRedemptionCell';
import { RedeemProductSelectorSheet } from '../redeem/RedeemProductSelectorSheet';
import { RedeemPointsCrossSellSheet } from './RedeemPointsCrossSellSheet';
import '../strings';

interface PointsBalanceTileCardProps {
  isLoading: boolean;
  /**
   * Takes precedence over `points`: the title becomes a dash, the subheader goes away, and the
   * button offers another try.
   */
  isUnavailable: boolean;
  points: number;
  /**
   * Left out of the subheader when undefined. A zero is shown, as the check is for undefined and
   * not for a falsy value.
   */
  lifeTimeEarnings?: number;
}

const TEST_ID = 'points-balance-tile';

/** The customer's points, what they are worth, and the way to redeem them. */
export function PointsBalanceTileCard(props: PointsBalanceTileCardProps) {
  const { isLoading, isUnavailable, points, lifeTimeEarnings } = props;
  const { colors } = useDesignTheme();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const hasCreditCard = useAppSelector(selectIsCreditCardUser);
  const offerChecking = useCheckingOffer({ trigger: 'REDEEM_POINTS_HALF_SHEET' });
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const tryAgain = useRepeatFailedReads();
  // Either product is enough to redeem to. This picks the sheet, and it also decides whether the
  // minimum applies to the button.
  const canRedeem = hasChecking || hasCreditCard;
  // Having exactly the minimum is enough.
  const hasTooFew = points < POINTS_MIN_REDEMPTION_AMOUNT;
  // Rounded down, as what can be redeemed is.
  const worth = toCurrencyFormat(getPointsToDollar(Math.floor(points)));
  // A missing lifetime value leaves `false` in the list, and the filter removes it so that no
  // separator is left dangling.
  const details = [
    templateTs1('pointsBalanceWorth', { value: worth }),
    lifeTimeEarnings !== undefined &&
      templateTs1('pointsLifetimeEarnings', { value: toFormatValuePattern(lifeTimeEarnings) }),
  ]
    .filter(Boolean)
    .join(' · ');
  // A negative balance is worth nothing to the customer, so the explanation replaces both worth
  // and lifetime earnings.
  const subheader = points < 0 ? templateTs1('pointsBalanceBelowZero') : details;
  // The button is disabled while loading, and for those who can redeem but have too few points;
  // these also read the minimum on it. Without a product to redeem to it stays enabled at any
  // balance, because it then leads to the offer of an account. The cell for automatic redemption
  // asks for checking in particular, so a credit card alone doesn't bring it up, and it waits
  // until the balance is known.
  return (
    <>
      <BankCard
        borderColors={[colors.translucent, colors.productPointsPrimary, colors.translucent]}
        eyebrow={templateTs1('pointsBalanceEyebrow')}
        title={isUnavailable ? '–' : getPointsPillValue(points)}
        subheader={isUnavailable ? undefined : subheader}
        skeleton={isLoading}
        skeletonLabels={['title', 'subheader']}
        rightNode={
          <CircleWell color="productPointsPrimary">
            <VANTUIcon name="GenericRewardsBadge" size="l" color="productPointsExtraDark" />
          </CircleWell>
        }
        footer={
          <>
            <Box paddingHorizontal="m" paddingBottom="m">
              {isUnavailable ? (
                <Button
                  color="productPoints"
                  variant="secondary"
                  onPress={tryAgain}
                  analytics={['LoadFailedRetry']}
                  testID={`${TEST_ID}-try-again`}
                >
                  {templateTs1('tryAgain')}
                </Button>
              ) : (
                <Button
                  color="productPoints"
                  disabled={isLoading || (canRedeem && hasTooFew)}
                  onPress={openSheet}
                  analytics={['RedeemPointsButton']}
                  testID={`${TEST_ID}-redeem`}
                >
                  {canRedeem && hasTooFew && !isLoading
                    ? templateTs1('redeemPointsTooFew', { points: POINTS_MIN_REDEMPTION_AMOUNT })
                    : templateTs1('redeemPoints')}
                </Button>
              )}
            </Box>
            {/* It stands where points are redeemed, which takes more of them. */}
            {hasChecking && hasTooFew && !isLoading && !isUnavailable ? (
              <AutoRedemptionCell />
            ) : null}
          </>
        }
        testID={TEST_ID}
      />
      {canRedeem ? (
        <RedeemProductSelectorSheet actionSheetRef={actionSheetRef} closeSheet={closeSheet} />
      ) : (
        <RedeemPointsCrossSellSheet
          actionSheetRef={actionSheetRef}
          handleLinkPress={
            offerChecking &&
            (() => {
              // Closes the sheet first, so it isn't still open when the offer begins. The whole
              // handler is passed only if there is an offer; otherwise the sheet gets undefined.
              closeSheet();
              void offerChecking();
            })
          }
          testID="redeem-points-cross-sell"
        />
      )}
    </>
  );
}
