import { useHeadingLevel } from '../accessibility/headingLevel';
import { Box, type BoxProps } from './Box';

/** A heading of more than a text. */
export function HeadingBox(props: BoxProps) {
  return <Box accessible accessibilityRole="header" aria-level={useHeadingLevel()} {...props} />;
}
