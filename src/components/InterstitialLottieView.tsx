import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useAssetUrl } from './useAssetUrl';

const ASPECT_RATIO = 0.8;
/** Of the window's height: a small phone shows the title, too. */
const MOST_HEIGHT = 0.55;

/** An animation of the content service at the top of a page, again and again. */
export function InterstitialLottieView({ assetReference }: { assetReference: string }) {
  const uri = useAssetUrl(assetReference);
  const [isLoaded, setIsLoaded] = useState(false);
  const { spacing } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const width = window.width - 2 * spacing.gutter;
  const size = { width, height: Math.min(width / ASPECT_RATIO, window.height * MOST_HEIGHT) };
  return (
    <Box {...size} alignSelf="center" borderRadius={16} overflow="hidden">
      {uri ? (
        <VectorAnimationView
          source={{ uri }}
          autoPlay
          loop
          resizeMode="cover"
          style={size}
          onAnimationLoaded={() => setIsLoaded(true)}
          testID="interstitial-animation"
        />
      ) : null}
      {isLoaded ? null : (
        <Box position="absolute" top={0} left={0}>
          <Skeleton {...size} />
        </Box>
      )}
    </Box>
  );
}
