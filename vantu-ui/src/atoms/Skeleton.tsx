import { Shimmer } from '../skeleton/Shimmer';
import type { GradientKey } from '../theme/gradients';
import { useDesignTheme } from '../theme/useDesignTheme';
import { Box, type BoxProps } from './Box';

export interface SkeletonProps extends BoxProps {
  gradientColor?: GradientKey;
  /** Sweeps to and fro instead of one way. */
  reverted?: boolean;
}

/** A shimmering placeholder for content still loading. */
export function Skeleton(props: SkeletonProps) {
  const { gradientColor = 'skeletonLoader', reverted, ...rest } = props;
  const { gradients } = useDesignTheme();
  return (
    <Box backgroundColor="backgroundTertiary" {...rest} overflow="hidden">
      <Shimmer colors={gradients[gradientColor]} reverted={reverted} />
    </Box>
  );
}
