import type { ReactNode } from 'react';
import { Box } from '../../../atoms/Box';
import type { ColorKey } from '../../../theme/colors';

interface LegendWrapperProps {
  size: number;
  radius: number;
  backgroundColor: ColorKey;
  children?: ReactNode;
}

/** The disc in the hole of a ring. */
export function LegendWrapper({ size, radius, backgroundColor, children }: LegendWrapperProps) {
  const diameter = size - 2 * radius;
  return (
    <Box
      position="absolute"
      top={radius}
      width={diameter}
      height={diameter}
      borderRadius={diameter / 2}
      alignItems="center"
      justifyContent="center"
      padding="s"
      backgroundColor={backgroundColor}
    >
      {children}
    </Box>
  );
}
