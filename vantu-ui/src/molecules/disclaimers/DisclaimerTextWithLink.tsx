/*
 * Draws each part in a `Text` of its own and hands the address of a pressed link to the caller
 * instead of opening it. Unlike `DisclaimerBody` it adds no space between parts, so the parts must
 * bring their own.
 */
import { InlineLink } from '../../atoms/InlineLink';
import { Text, type TextProps } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { positionKey } from '../../utils/positionKey';
import type { DisclaimerPart } from './disclaimerPart';

interface DisclaimerTextWithLinkProps {
  disclaimerParts: readonly DisclaimerPart[];
  textVariant?: TextProps['variant'];
  textColor?: ColorKey;
  linkColor?: ColorKey;
  /** Receives the address of the link pressed. */
  onPress?: (url: string) => void;
}

/** Small print for a `Text` around it, in which the parts flow as one paragraph. */
export function DisclaimerTextWithLink(props: DisclaimerTextWithLinkProps) {
  // `onPress` has no default: without it links are still drawn, but pressing one does nothing.
  const { disclaimerParts, textVariant = 'title-xs-regular', onPress } = props;
  const { textColor = 'contentTertiary', linkColor = 'contentTertiary' } = props;
  // The outer `Text` gets `textVariant` for words and links alike; only the colour has a separate
  // setting for links.
  return disclaimerParts.map((part, index) => (
    <Text key={positionKey('disclaimer', index)} variant={textVariant} color={textColor}>
      {typeof part === 'string' ? (
        part
      ) : (
        <InlineLink color={linkColor} onPress={() => onPress?.(part.url)} testID={part.testID}>
          {part.text || part.copy}
        </InlineLink>
      )}
    </Text>
  ));
}
