import type { ColorKey } from '../theme/colors';
import { Box } from './Box';
import { VANTUIcon } from './VANTUIcon';

interface CellChevronProps {
  chevronColor?: ColorKey;
  testID?: string;
}

/** Marks a cell as leading somewhere. */
export const CellChevron = ({ chevronColor = 'gray300', testID }: CellChevronProps) => (
  <Box paddingTop="_chevron_pt">
    <VANTUIcon
      name="UtilityCellChevronRight"
      size="xs"
      color={chevronColor}
      testID={`${testID}-chevron`}
    />
  </Box>
);
