/*
 * Shows the logo as a title. The box around it is a single accessible element whose label stands
 * in for the picture.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/TamloLogo';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../headerStrings';

export const TamloWalletEcomLogo = () => (
  <Box accessible accessibilityRole="header" accessibilityLabel={templateTs1('tamlo')}>
    <TamloLogo color="contentPrimary" height={18} testID="tamlo-wallet-ecom-title" />
  </Box>
);
