/*
 * Draws one line of text in a box with margins. Props that the text doesn't use go to the box and
 * can replace its margins.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../../atoms/Box';
import { Text, type TextProps } from '../../../atoms/Text';

export interface EyebrowProps extends BoxProps {
  eyebrow: ReactNode;
  /** Writes a text in capitals; a node stays as it is. */
  uppercased?: boolean;
  color?: TextProps['color'];
  textAlign?: TextProps['textAlign'];
  textVariant?: TextProps['variant'];
}

/** The small line above a headline. */
export function Eyebrow(props: EyebrowProps) {
  // Taken apart in two steps; `rest` holds only what neither names, so text settings and `testID`
  // don't reach the box.
  const { eyebrow, uppercased = true, color = 'contentPrimary', ...others } = props;
  const { textAlign = 'center', textVariant = 'title-xs-bold', testID, ...rest } = others;
  return (
    <Box marginVertical="m" marginHorizontal="xxl" {...rest}>
      <Text color={color} textAlign={textAlign} variant={textVariant} testID={`${testID}-eyebrow`}>
        {uppercased && typeof eyebrow === 'string' ? eyebrow.toUpperCase() : eyebrow}
      </Text>
    </Box>
  );
}
