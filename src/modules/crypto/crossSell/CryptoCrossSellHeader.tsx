/*
 * Draws the looping animation of the crypto introduction and works out how much height the title
 * above it should reserve. The screen uses both, so that the picture starts at about the same
 * relative height on different windows.
 */
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { IMAGE_BORDER_RADIUS, IMAGE_HEIGHT } from 'vantu-ui/templates/interstitials/firstUse';
import { useAssetUrl } from '@/components/useAssetUrl';

/** Of a window 844 points high, what the title above the picture takes at least. */
const ROOM_ABOVE = 142 / 844;

/**
 * A window 844 high gives 142, one 667 high about 112.
 */
export const useRoomAboveHeader = () => ROOM_ABOVE * useThemedWindowDimensions().height;

/** Coins that move, below the page's title. */
export function CryptoCrossSellHeader() {
  // Until there is an address the box stays empty but keeps its height, so the content below
  // doesn't jump.
  const uri = useAssetUrl('crypto-cross-sell-interstitial');
  return (
    <Box
      height={IMAGE_HEIGHT}
      borderRadius={IMAGE_BORDER_RADIUS}
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      testID="crypto-cross-sell-header-lottie-box"
    >
      {uri ? (
        <VectorAnimationView
          source={{ uri }}
          autoPlay
          loop
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </Box>
  );
}
