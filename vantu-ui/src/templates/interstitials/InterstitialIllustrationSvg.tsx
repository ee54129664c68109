/*
 * Draws a vector component as a square, both sides taken from the container's height, centred and
 * hidden from screen readers.
 */
import { Box } from '../../atoms/Box';
import type { Drawing } from './BackgroundPicture';

interface InterstitialIllustrationSvgProps {
  containerHeight: number;
  SvgComponent: Drawing;
}

export const InterstitialIllustrationSvg = (props: InterstitialIllustrationSvgProps) => (
  <Box height={props.containerHeight} justifyContent="center" alignItems="center" aria-hidden>
    <props.SvgComponent width={props.containerHeight} height={props.containerHeight} />
  </Box>
);
