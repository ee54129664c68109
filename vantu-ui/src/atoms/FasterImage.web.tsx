import { Image } from 'react-native';
import { Box } from './Box';
import type { FasterImageProps } from './fasterImageProps';

/** The browser keeps pictures by itself. */
export const FasterImage = ({ source, style, onError, testID, ...rest }: FasterImageProps) => (
  <Box testID={testID}>
    <Image
      {...rest}
      source={{ uri: source.url }}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      style={[{ borderRadius: source.borderRadius }, style]}
    />
  </Box>
);
