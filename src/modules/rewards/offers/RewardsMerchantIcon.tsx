import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type Props = { merchant: string; merchantLogo?: string; size?: IconSize };

/** A shop's logo; its place stays where it has none. */
export function RewardsMerchantIcon({ merchant, merchantLogo, size = 'default' }: Props) {
  const square = useDesignTheme().iconSize[size];
  return (
    <Box {...square} borderRadius={10} overflow="hidden" backgroundColor="backgroundTertiary">
      {merchantLogo ? (
        <FasterImage source={{ url: merchantLogo }} style={square} testID={`${merchant}-image`} />
      ) : null}
    </Box>
  );
}
