import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';

export interface CardImageSize {
  imageWidth: number;
  imageHeight: number;
  /** How wide it is drawn in a window wider than `imageWidth`; that by itself when absent. */
  fullImageWidth?: number;
}

/** Shrinks a picture with the window, and keeps its proportions. */
export function useCardImageHeight({ imageWidth, imageHeight, fullImageWidth }: CardImageSize) {
  const { width } = useThemedWindowDimensions();
  const isMax = width > imageWidth;
  return {
    isMax,
    width: isMax ? (fullImageWidth ?? imageWidth) : width,
    height: isMax ? imageHeight : (width * imageHeight) / imageWidth,
  };
}
