import { Box } from '../../atoms/Box';

/** Shows that a sheet can be dragged. */
export const Handle = () => (
  <Box flexDirection="row" justifyContent="center" alignItems="center">
    <Box width={48} height={4} borderRadius={32} marginVertical="xs" backgroundColor="gray500" />
  </Box>
);
