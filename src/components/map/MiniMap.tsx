import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { Marker, type MarkerProps } from './Marker';
import { mapPictureUrl } from './mapPictureUrl';

export const MAP_HEIGHT = 164;

type MiniMapProps = {
  coordinates: Coordinates;
  /** The pin; the map's own without one. */
  marker?: MarkerProps;
};

/**
 * A still map with one pin. As it can't be moved, a picture does, which needs no map library on any
 * platform. A picture that can't be had leaves nothing behind.
 */
export function MiniMap({ coordinates, marker }: MiniMapProps) {
  const url = mapPictureUrl(coordinates, { height: MAP_HEIGHT, hasPin: !marker });
  const { hasFailed, fail } = usePictureFailure();
  if (hasFailed) return null;
  return (
    <Box height={MAP_HEIGHT} marginTop="s" borderRadius={4} overflow="hidden" testID="mini-map">
      <ThemedImage
        source={{ uri: url }}
        resizeMode="cover"
        width="100%"
        height={MAP_HEIGHT}
        onError={fail}
      />
      {marker ? (
        <Box position="absolute" bottom={MAP_HEIGHT / 2} width="100%" alignItems="center">
          <Marker {...marker} />
        </Box>
      ) : null}
    </Box>
  );
}
