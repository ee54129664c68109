import { Box } from 'vantu-ui/atoms/Box';
import { PointsButton } from '@/components/points/PointsButton';
import { PointsShareableBoostIndicator } from '@/components/points/PointsShareableBoostIndicator';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isWeb } from '@/platform/os';
import { TamloButton } from './TamloButton';

/** The customer's points, and for those with the wallet the way to pay. */
export const PointsHeaderActions = () => (
  <Box flexDirection="row" alignItems="center">
    {isWeb() ? null : <PointsShareableBoostIndicator />}
    <PointsButton marginRight="s" />
    {useAppSelector(selectIsWalletUser) ? <TamloButton /> : null}
  </Box>
);
