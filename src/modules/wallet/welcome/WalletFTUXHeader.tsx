import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';

const WALLET = require('../../../../assets/images/wallet/welcome.webp');

/** The window that the page is drawn for, and where the picture stands in it. */
const DESIGN = { windowHeight: 844, top: 142, height: 362 };

/** On a shorter window the picture moves up and shrinks, so that the headline stays in sight. */
export function WalletFTUXHeader() {
  const share = useThemedWindowDimensions().height / DESIGN.windowHeight;
  return (
    <Box
      alignItems="center"
      style={{ paddingTop: Math.max(0, DESIGN.top * share - useHeaderHeight()) }}
      aria-hidden
      testID="wallet-ftux-header-image-box"
    >
      <ThemedImage
        source={WALLET}
        resizeMode="contain"
        width="100%"
        height={DESIGN.height * Math.min(1, share)}
        borderRadius={16}
        testID="wallet-ftux-header-image"
      />
    </Box>
  );
}
