import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface AddressCellProps
  extends Pick<BoxProps, 'backgroundColor' | 'marginBottom' | 'marginTop'> {
  eyebrow: string;
  eyebrowColor?: ColorKey;
  primaryLabel: string;
  primaryLabelColor?: ColorKey;
  testID?: string;
}

/** Shows an address under what it is. */
export const AddressCell = ({
  eyebrow,
  eyebrowColor = 'gray250',
  primaryLabel,
  primaryLabelColor = 'contentPrimary',
  backgroundColor = 'backgroundTertiary',
  marginTop,
  marginBottom = 'none',
  testID,
}: AddressCellProps) => (
  <Box
    borderRadius={16}
    borderWidth={1}
    borderColor="borderPrimary"
    paddingHorizontal="m"
    backgroundColor={backgroundColor}
    marginTop={marginTop}
    marginBottom={marginBottom}
  >
    <EyebrowCell
      eyebrowLabel={{ text: eyebrow, color: eyebrowColor }}
      leftColumnPrimaryLabel={{ text: primaryLabel, color: primaryLabelColor }}
      multilinePrimaryLabel
      testID={testID}
    />
  </Box>
);
