import { Box, type BoxProps } from '../../atoms/Box';

/** One region of a header; the regions share the bar's width evenly. */
export const HeaderSegment = (props: BoxProps) => (
  <Box flexGrow={1} flexBasis={0} flexDirection="row" alignItems="center" {...props} />
);
