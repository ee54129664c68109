import type { StyleProp, TextStyle } from 'react-native';
import { EmojiText } from '../text/EmojiText';
import { containsEmoji } from '../text/emojiRuns';
import { isWeb } from '../utils/platform';
import type { SkeletonProps } from './Skeleton';
import { TextSkeleton, type TextSkeletonProps } from './TextSkeleton';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export interface TextProps extends Omit<ThemedTextProps, 'flex' | 'style'> {
  flex?: number;
  style?: StyleProp<TextStyle>;
  /** Draws a placeholder as tall as the text's lines in its place. */
  skeleton?: boolean;
  skeletonOptions?: SkeletonProps;
}

/** Every text of the app. It never grows with the system's font size. */
export function Text(props: TextProps) {
  const { flex, skeleton, skeletonOptions, style, children, ...rest } = props;
  if (skeleton) {
    const { accessibilityRole: _, ...box } = rest as TextSkeletonProps;
    return <TextSkeleton flex={flex} skeletonOptions={skeletonOptions} {...box} />;
  }
  const text = {
    accessibilityRole: 'text',
    allowFontScaling: false,
    ...rest,
    style: [{ flex }, style].flat() as StyleProp<TextStyle>,
  } as const;
  if (typeof children === 'string' && !isWeb && containsEmoji(children)) {
    return <EmojiText {...text}>{children}</EmojiText>;
  }
  return <ThemedText {...text}>{children}</ThemedText>;
}
