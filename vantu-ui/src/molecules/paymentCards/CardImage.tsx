import { Box } from '../../atoms/Box';
import { FasterImage } from '../../atoms/FasterImage';
import type { FasterImageProps } from '../../atoms/fasterImageProps';
import { ThemedImage } from '../../atoms/ThemedImage';
import { useCardDimensions } from './useCardDimensions';

export interface CardImageProps {
  /** A picture of the app, or the address of one. */
  source: number | { uri?: string };
  cachePolicy?: FasterImageProps['source']['cachePolicy'];
  borderRadius?: number;
  width?: number;
  height?: number;
  testID?: string;
}

/** The picture of a payment card alone. */
export function CardImage({ source, cachePolicy, borderRadius, testID, ...given }: CardImageProps) {
  const dimensions = useCardDimensions();
  const width = given.width ?? dimensions.width;
  const height = given.height ?? dimensions.height;
  if (typeof source === 'number') {
    return (
      <ThemedImage
        source={source}
        width={width}
        height={height}
        borderRadius={borderRadius}
        testID={testID}
      />
    );
  }
  return (
    <Box width={width} height={height} borderRadius={borderRadius} overflow="hidden">
      <FasterImage
        source={{ url: source.uri ?? '', cachePolicy }}
        style={{ width, height }}
        testID={testID}
      />
    </Box>
  );
}
