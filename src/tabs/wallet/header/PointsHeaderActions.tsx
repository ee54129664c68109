import { Box } from 'vantu-ui/atoms/Box';
import { PointsButton } from '@/components/points/PointsButton';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TamloButton } from './TamloButton';

/** The customer's points, and for those with the wallet the way to pay. */
export const PointsHeaderActions = () => (
  <Box flexDirection="row" alignItems="center">
    <PointsButton marginRight="s" />
    {useAppSelector(selectIsWalletUser) ? <TamloButton /> : null}
  </Box>
);
