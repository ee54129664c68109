import type { ColorKey } from '../../theme/colors';

export interface Span {
  /** The words of the sentence to set apart. */
  text: string;
  color?: ColorKey;
  isUnderlined?: boolean;
  onPress?: () => void;
}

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
