import { Text, type TextProps } from '../atoms/Text';
import type { ColorKey } from '../theme/colors';
import { positionKey } from '../utils/positionKey';

interface Span {
  /** The words of the sentence to set apart. */
  text: string;
  color?: ColorKey;
  isUnderlined?: boolean;
  onPress?: () => void;
}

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

interface Segment {
  text: string;
  /** Absent for the words between two spans. */
  span?: Span;
}

/**
 * Cuts a sentence at its spans, in the sentence's order. Each span is looked for behind the one
 * before it, so that equal words stand for their next occurrence; one that isn't there is left out.
 */
export function cutIntoSegments(text: string, spans: readonly Span[]): Segment[] {
  const inOrder = [...spans]
    .filter((span) => span.text)
    .sort((first, second) => text.indexOf(first.text) - text.indexOf(second.text));
  const segments: Segment[] = [];
  let rest = text;
  for (const span of inOrder) {
    const start = rest.indexOf(span.text);
    if (start < 0) continue;
    if (start > 0) segments.push({ text: rest.slice(0, start) });
    segments.push({ text: span.text, span });
    rest = rest.slice(start + span.text.length);
  }
  if (rest || segments.length === 0) segments.push({ text: rest });
  return segments;
}
