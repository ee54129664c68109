import type { BoxProps } from '../../atoms/Box';

export interface ChartPictureProps extends BoxProps {
  chartAccessibilityLabel?: string;
  /** What the drawing shows, in words and figures. */
  summary?: string;
}
