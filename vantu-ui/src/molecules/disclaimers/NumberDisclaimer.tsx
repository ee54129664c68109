/*
 * Sets a number such as "2. " beside a `DisclaimerBody` as two columns of one row, so wrapped
 * lines stay clear of the number.
 */
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { DisclaimerBody } from './DisclaimerBody';
import type { DisclaimerPart } from './disclaimerPart';

/**
 * Shared by both columns; the variant and colour equal the defaults of `DisclaimerBody`, so number
 * and text match.
 */
const TEXT = { variant: 'title-xs-regular', color: 'contentTertiary', marginRight: 'xs' } as const;

interface NumberDisclaimerProps {
  disclaimerParts: readonly DisclaimerPart[];
  legendNumber: number;
}

/** Small print that a number elsewhere on the page points to. */
export const NumberDisclaimer = ({ disclaimerParts, legendNumber }: NumberDisclaimerProps) => (
  <Box flexDirection="row">
    <Text {...TEXT}>{`${legendNumber}. `}</Text>
    <Text {...TEXT} flex={1}>
      <DisclaimerBody disclaimerParts={disclaimerParts} />
    </Text>
  </Box>
);
