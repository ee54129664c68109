import { Box, type BoxProps } from '../../atoms/Box';

/** Small print among a page's content. */
export const BodyDisclaimer = (props: BoxProps) => (
  <Box marginHorizontal="xxl" marginVertical="m" {...props} />
);
