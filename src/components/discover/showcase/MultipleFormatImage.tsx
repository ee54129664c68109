import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';

interface MultipleFormatImageProps {
  /** The address of a picture, one that comes with the app, or what draws it. */
  ImageSource?:
    | string
    | ImageSourcePropType
    | ComponentType<{ width: number; height: number; testID?: string }>;
  /** Each side of the square. */
  imageSize: number;
  testID?: string;
}

/** The picture of a card, whatever it is made of. */
export function MultipleFormatImage({ ImageSource, imageSize, testID }: MultipleFormatImageProps) {
  const size = { width: imageSize, height: imageSize };
  if (!ImageSource) return null;
  if (typeof ImageSource === 'function') {
    return (
      <Box alignSelf="center">
        <ImageSource {...size} testID={testID} />
      </Box>
    );
  }
  return (
    <Box flexDirection="row" justifyContent="flex-end">
      {typeof ImageSource === 'string' ? (
        <FasterImage source={{ url: ImageSource }} style={size} testID={`${testID}-faster-image`} />
      ) : (
        <ThemedImage
          {...size}
          source={ImageSource}
          resizeMode="contain"
          testID={`${testID}-image`}
        />
      )}
    </Box>
  );
}
