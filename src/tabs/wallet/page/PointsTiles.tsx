/*
 * Shows one tile about points, or none. A welcome bonus takes precedence over the balance, and
 * customers who may not see points get neither. Pressing the tile opens the bonus details or the
 * points screen.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { PointsSection } from '@/components/points/PointsSection';
import { toFormatValuePattern } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectWalletWelcomeBonus,
  usePointsSummary,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import '../strings';

/** The points that a first payment earns, or else those that the customer has. */
export function PointsTiles() {
  const canViewPoints = useCanUserViewPoints();
  const pointsBalance = usePointsSummary().data?.available_balance;
  // Called without using its result; the bonus is read by the selector on the next line.
  useUserCampaigns();
  const welcomeBonus = useAppSelector(selectWalletWelcomeBonus);
  const openBonus = useOpenRoute('Wallet', {
    screen: 'WelcomeBonusDetails',
    params: { isEcom: false },
  });
  // Comes after all the hooks, since canViewPoints can change between renders and the order of
  // hooks must not.
  if (!canViewPoints) return null;
  if (welcomeBonus) {
    return <PointsSection welcomeBonus={welcomeBonus} onPressWelcomeBonus={openBonus} />;
  }
  // A balance of 0 is treated like one that hasn't loaded: both give null, while 250 gives a tile.
  return pointsBalance ? <PointsWalletRedeemPointsTile points={pointsBalance} /> : null;
}

/** Leads to where points are redeemed. */
const PointsWalletRedeemPointsTile = ({ points }: { points: number }) => (
  <Card marginBottom="m" testID="wallet-points-balance">
    <SmallCell
      LeftmostColumn={<VANTUIcon name="CashControlPointsFire" size="sxl" product="Points" />}
      leftColumnPrimaryLabel={templateTs1('walletPointsBalance', {
        points: toFormatValuePattern(points),
      })}
      leftColumnSecondaryLabel={templateTs1('walletPointsBalanceText')}
      multilinePrimaryLabel
      multilineSecondaryLabel
      onPress={useOpenRoute('Points', { screen: 'PointsScreen' })}
      analytics={['WalletPointsBalance']}
      testID="wallet-points-balance-cell"
    />
  </Card>
);
