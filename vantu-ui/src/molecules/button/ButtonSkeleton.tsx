import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import type { ButtonSize } from '../../theme/buttons/buttonColors';
import { useDesignTheme } from '../../theme/useDesignTheme';

const BAR_HEIGHT = { large: 16, small: 14 };

/** Holds the place of a button while its screen loads. */
export function ButtonSkeleton({ size = 'large' }: { size?: ButtonSize }) {
  const { buttonBoxSize } = useDesignTheme();
  return (
    <Box
      backgroundColor="backgroundSecondary"
      alignItems="center"
      justifyContent="center"
      {...buttonBoxSize.productBrand.primary[size]}
    >
      <Skeleton width={96} height={BAR_HEIGHT[size]} borderRadius={4} />
    </Box>
  );
}
