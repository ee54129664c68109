import { Box } from './Box';
import type { FasterImageProps } from './fasterImageProps';
import { Picture } from './Picture';

/** The browser keeps pictures by itself. */
export const FasterImage = ({ source, style, onError, testID, ...rest }: FasterImageProps) => (
  <Box testID={testID}>
    <Picture
      {...rest}
      source={{ uri: source.url }}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      style={[{ borderRadius: source.borderRadius }, style]}
    />
  </Box>
);
