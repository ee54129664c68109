import { Box } from '../../atoms/Box';
import type { ChartPictureProps } from './chartPictureProps';

/** A drawing that screen readers tell as one picture, with its figures. */
export const ChartPicture = ({ chartAccessibilityLabel, summary, ...box }: ChartPictureProps) => (
  <Box
    {...box}
    accessible
    role="img"
    accessibilityLabel={chartAccessibilityLabel}
    accessibilityValue={{ text: summary }}
  />
);
