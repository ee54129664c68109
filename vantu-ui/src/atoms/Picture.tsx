import { Image, type ImageProps } from 'react-native';
import { usePictureFailure } from '../hooks/usePictureFailure';

/** A picture; one that was asked for offline comes with the connection. */
export function Picture({ onError, ...rest }: ImageProps) {
  const { attempt, fail } = usePictureFailure();
  return (
    <Image
      key={attempt}
      {...rest}
      onError={(event) => {
        fail();
        onError?.(event);
      }}
    />
  );
}
