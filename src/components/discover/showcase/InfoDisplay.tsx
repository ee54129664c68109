/*
 * Stacks the texts of a card in a single colour: an optional eyebrow, a title and an optional
 * subhead. The caller can set the title's style and line limit, while the subhead is cut to one
 * line. The box may shrink, so long texts give way to their neighbours in a row.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TextVariant } from 'vantu-ui/theme/typography';

export interface InfoDisplayProps {
  eyebrow?: string;
  title: string;
  titleVariant?: TextVariant;
  /** As many as it takes, without it. */
  titleNumberOfLines?: number;
  subhead?: string;
  /**
   * Falls back on 'title-xs-regular' when left out.
   */
  subheadVariant?: TextVariant;
  color: ColorKey;
  /**
   * The outer box gets no id; the texts do, as in "card-title" and "card-subhead" for "card".
   */
  testID: string;
}

/** What a showcase card says. */
export function InfoDisplay(props: InfoDisplayProps) {
  const {
    eyebrow,
    title,
    titleVariant = 'title-l-bold',
    subhead,
    color,
    testID,
    titleNumberOfLines,
    subheadVariant,
  } = props;
  return (
    <Box flexShrink={1}>
      {eyebrow ? (
        <Text variant="title-xs-bold" color={color} testID={`${testID}-eyebrow`}>
          {eyebrow}
        </Text>
      ) : null}
      <Text
        variant={titleVariant}
        color={color}
        numberOfLines={titleNumberOfLines}
        testID={`${testID}-title`}
      >
        {title}
      </Text>
      {subhead ? (
        <Text
          variant={subheadVariant ?? 'title-xs-regular'}
          color={color}
          numberOfLines={1}
          testID={`${testID}-subhead`}
        >
          {subhead}
        </Text>
      ) : null}
    </Box>
  );
}
