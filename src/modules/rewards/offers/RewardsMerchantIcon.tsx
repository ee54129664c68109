import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type Props = { merchant: string; merchantLogo?: string; size?: IconSize };

/** A shop's logo; without one, the sign of shopping. */
export function RewardsMerchantIcon({ merchant, merchantLogo, size = 'default' }: Props) {
  const square = useDesignTheme().iconSize[size];
  return (
    <Box {...square} borderRadius={10} overflow="hidden" backgroundColor="backgroundTertiary">
      {merchantLogo ? (
        <FasterImage source={{ url: merchantLogo }} style={square} testID={`${merchant}-image`} />
      ) : (
        <VANTUIcon name="GoalsShopping" size={size} color="contentSecondary" />
      )}
    </Box>
  );
}
