import { Text, type TextProps } from '../../atoms/Text';
import { positionKey } from '../../utils/positionKey';
import { cutIntoSegments, type Span } from './cutIntoSegments';

interface SpannableTextProps extends Pick<TextProps, 'variant' | 'color' | 'textAlign'> {
  text?: string;
  spans: readonly Span[];
  testID?: string;
}

/** A sentence of which some words look different or can be pressed. */
export const SpannableText = ({ text = '', spans, testID, ...look }: SpannableTextProps) => (
  <Text {...look} testID={`${testID}-text-container`}>
    {cutIntoSegments(text, spans).map(({ text, span }, index) => (
      <Text
        key={positionKey(`${testID}-text`, index)}
        variant={look.variant}
        color={span?.color ?? look.color}
        textDecorationLine={span?.isUnderlined ? 'underline' : 'none'}
        onPress={span?.onPress}
        {...(span?.onPress && { accessibilityRole: 'link' })}
      >
        {text}
      </Text>
    ))}
  </Text>
);
