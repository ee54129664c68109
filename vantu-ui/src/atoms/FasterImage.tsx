import { Image } from 'expo-image';
import { usePictureFailure } from '../hooks/usePictureFailure';
import { Box } from './Box';
import type { FasterImageProps } from './fasterImageProps';

const CACHE_POLICIES = { memory: 'memory', discWithCacheControl: 'disk' } as const;

/** A picture from the network that is fetched once and then kept. */
export function FasterImage({ source, style, onError, testID, ...rest }: FasterImageProps) {
  const { attempt, fail } = usePictureFailure();
  return (
    <Box testID={testID}>
      <Image
        key={attempt}
        {...rest}
        source={{ uri: source.url }}
        cachePolicy={source.cachePolicy && CACHE_POLICIES[source.cachePolicy]}
        onError={(event) => {
          fail();
          onError?.(event);
        }}
        style={[{ borderRadius: source.borderRadius }, style]}
      />
    </Box>
  );
}
