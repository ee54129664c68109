import { Image } from 'expo-image';
import { Box } from './Box';
import type { FasterImageProps } from './fasterImageProps';

const CACHE_POLICIES = { memory: 'memory', discWithCacheControl: 'disk' } as const;

/** A picture from the network that is fetched once and then kept. */
export const FasterImage = ({ source, style, testID, ...rest }: FasterImageProps) => (
  <Box testID={testID}>
    <Image
      {...rest}
      source={{ uri: source.url }}
      cachePolicy={source.cachePolicy && CACHE_POLICIES[source.cachePolicy]}
      style={[{ borderRadius: source.borderRadius }, style]}
    />
  </Box>
);
