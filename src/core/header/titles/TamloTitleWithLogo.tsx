/*
 * Sets the wallet's logo tile and TamloTitle side by side in a centred row. The title inside
 * carries the header role, so the row itself needs none.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { TamloTitle } from './TamloTitle';

export const TamloTitleWithLogo = () => (
  <Box flexDirection="row" alignItems="center" justifyContent="center">
    <VANTUIcon
      name="WalletTamloLogoTile"
      color="accentA"
      size="m"
      testID="wallet-tamlo-logo-tile"
    />
    <Spacer horizontal="tiny" />
    <TamloTitle testID="tamlo-with-logo-screen-title" />
  </Box>
);
