import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';

/** The lines that a chart without values keeps; labels of its own would stand below them. */
export const EmptyGrid = ({ hasOwnLabels = false }) => (
  <Box
    position="absolute"
    top={10}
    bottom={hasOwnLabels ? 34 : 10}
    left={24}
    right={24}
    justifyContent="space-between"
  >
    <Divider color="borderPrimary" />
    <Divider color="borderPrimary" />
    <Divider color="borderPrimary" />
  </Box>
);
