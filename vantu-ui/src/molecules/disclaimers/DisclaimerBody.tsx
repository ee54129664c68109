/*
 * Turns a list of parts into sibling `Text` elements, one for each part and in the same order,
 * with a space after each so that neighbouring words don't run together. A pressed link goes
 * straight to `openUrlInBrowser`, so the caller supplies no handler.
 */
import { InlineLink } from '../../atoms/InlineLink';
import { Text, type TextProps } from '../../atoms/Text';
import { openUrlInBrowser } from '../../browser/openUrlInBrowser';
import type { ColorKey } from '../../theme/colors';
import { positionKey } from '../../utils/positionKey';
import type { DisclaimerPart } from './disclaimerPart';

export interface DisclaimerBodyProps {
  disclaimerParts: readonly DisclaimerPart[];
  /**
   * Affects plain words only, and only while `textVariant` is left out.
   */
  bold?: boolean;
  textVariant?: TextProps['variant'];
  linkVariant?: TextProps['variant'];
  textColor?: ColorKey;
  linkColor?: ColorKey;
}

/** Small print for a `Text` around it; its links open over the screen by themselves. */
export function DisclaimerBody(props: DisclaimerBodyProps) {
  const { disclaimerParts, bold, linkVariant = 'title-xs-regular' } = props;
  // An explicit `textVariant` wins over `bold`; links follow `linkVariant` in either case.
  const { textVariant = bold ? 'title-xs-bold' : 'title-xs-regular' } = props;
  const { textColor = 'contentTertiary', linkColor = 'contentTertiary' } = props;
  // For a link's words an empty `text` counts as missing and falls back to `copy`, since `||`
  // picks between them.
  return disclaimerParts.map((part, index) =>
    typeof part === 'string' ? (
      <Text key={positionKey('text', index)} variant={textVariant} color={textColor}>
        {`${part} `}
      </Text>
    ) : (
      <Text key={positionKey('link', index)} variant={linkVariant} color={linkColor}>
        <InlineLink
          color={linkColor}
          onPress={() => openUrlInBrowser(part.url)}
          testID={part.testID}
        >
          {part.text || part.copy}
        </InlineLink>{' '}
      </Text>
    ),
  );
}
