/*
 * Centres a themed image in a box of fixed height.
 */
import type { ImageSourcePropType } from 'react-native';
import { Box } from '../../atoms/Box';
import { ThemedImage } from '../../atoms/ThemedImage';

interface InterstitialIllustrationProps {
  containerHeight: number;
  imageHeight: number;
  /**
   * Without a source the box stays, empty but at its full containerHeight, so what follows it
   * doesn't move up.
   */
  imageSource?: ImageSourcePropType;
}

/** A picture that says nothing the texts don't say. */
export const InterstitialIllustration = (props: InterstitialIllustrationProps) => (
  <Box height={props.containerHeight} justifyContent="center" aria-hidden>
    {props.imageSource ? (
      <ThemedImage
        source={props.imageSource}
        height={props.imageHeight}
        width="100%"
        resizeMode="contain"
      />
    ) : null}
  </Box>
);
