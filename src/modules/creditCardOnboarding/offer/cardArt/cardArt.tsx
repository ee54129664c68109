import { ThemedImage, type ThemedImageProps } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';

/* The cards that may be offered, each as high as its page has room for. */
