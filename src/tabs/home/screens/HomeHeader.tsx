/*
 * Draws the logo in a bar 56 high, with the top inset as a margin that comes on top of that
 * height.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/TamloLogo';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';

export const HomeHeader = () => (
  <Box
    justifyContent="center"
    height={56}
    paddingHorizontal="gutter"
    style={{ marginTop: useSafeInsets().top }}
  >
    <TamloLogo color="contentPrimary" height={24} />
  </Box>
);
