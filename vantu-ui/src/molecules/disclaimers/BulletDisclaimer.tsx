/*
 * Lays small print out as rows inside `BodyDisclaimer`: the mark stands in a narrow column and the
 * text fills the rest, so wrapped lines don't run under the mark.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { positionKey } from '../../utils/positionKey';
import { BodyDisclaimer } from './BodyDisclaimer';

/**
 * A minimum, so texts line up after short marks, while a wider mark pushes its own text to the
 * right.
 */
const BULLET_WIDTH = 16;

interface BulletItem {
  /** The mark before the text, such as "1." */
  bullet: string;
  disclaimer: ReactNode;
}

interface BulletDisclaimerProps extends Omit<BoxProps, 'children'> {
  bulletItems?: readonly BulletItem[];
  textVariant?: TextProps['variant'];
}

/** Small print as a list, with an empty line below each item. */
export function BulletDisclaimer(props: BulletDisclaimerProps) {
  // What lands in `rest`, such as `testID` or a margin, goes to the outer box and can override its
  // default margins.
  const { bulletItems, textVariant = 'title-xs-regular', ...rest } = props;
  // Leaves before `BodyDisclaimer` is drawn, because its margins would take up room even without
  // rows.
  if (!bulletItems?.length) return null;
  const text = { variant: textVariant, color: 'contentTertiary' } as const;
  return (
    <BodyDisclaimer {...rest}>
      {bulletItems.map(({ bullet, disclaimer }, index) => (
        <Box key={positionKey('bullet-bulletin', index)} flexDirection="row">
          <Box minWidth={BULLET_WIDTH}>
            <Text {...text}>{bullet}</Text>
          </Box>
          <Text {...text} flex={1} marginRight="m">
            {disclaimer}
            {'\n '}
          </Text>
        </Box>
      ))}
    </BodyDisclaimer>
  );
}
