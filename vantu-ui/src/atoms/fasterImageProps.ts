import type { ImageStyle, StyleProp } from 'react-native';

export interface FasterImageProps {
  source: {
    /** Empty where there is no picture to show. */
    url: string;
    /** Whether the picture outlives the app, for as long as its sender allows. */
    cachePolicy?: 'memory' | 'discWithCacheControl';
    borderRadius?: number;
  };
  style?: StyleProp<ImageStyle>;
  onError?: (event: { error?: string }) => void;
  accessibilityLabel?: string;
  testID?: string;
}
