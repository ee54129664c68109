import { useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';

const WIDTH = 358;
const HEIGHT = 400;
const MIN_HEIGHT = 120;
/** What the texts and buttons below it need, so that they stay in sight. */
const HEIGHT_OF_THE_REST = 500;
const DRAWING_SIDE = 180;

/** Comes from the web host; a drawing stands in its place when it doesn't. */
export function AdvanceImage() {
  const { hasFailed, fail } = usePictureFailure();
  const room = useWindowDimensions().height - HEIGHT_OF_THE_REST;
  const height = Math.min(Math.max(room, MIN_HEIGHT), HEIGHT);
  const side = Math.min(height, DRAWING_SIDE);
  return (
    <Box alignItems="center" aria-hidden>
      {hasFailed ? (
        <ThemedImage
          source={require('../../../../assets/images/crossSell/cashCoins.webp')}
          width={side}
          height={side}
        />
      ) : (
        <FasterImage
          source={{ url: getStaticResourceUrl('cash-advance-ftux') }}
          style={{ width: (height * WIDTH) / HEIGHT, height }}
          onError={fail}
        />
      )}
    </Box>
  );
}
