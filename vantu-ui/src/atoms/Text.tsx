import { useResponsiveProp } from '@shopify/restyle';
import type { StyleProp, TextStyle } from 'react-native';
import { NAMED_TEXT_ROLE } from '../accessibility/namedTextRole';
import { EmojiText } from '../text/EmojiText';
import { containsEmoji } from '../text/emojiRuns';
import type { TextVariant } from '../theme/typography';
import { useDesignTheme } from '../theme/useDesignTheme';
import type { Theme } from '../theme/vantuThemeConfig';
import { isWeb } from '../utils/platform';
import { Box, type BoxProps } from './Box';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { type TextStyleProps, ThemedText, type ThemedTextProps } from './ThemedText';

export interface TextProps extends Omit<ThemedTextProps, 'flex' | 'style'> {
  flex?: number;
  style?: StyleProp<TextStyle>;
  /** Draws a placeholder as tall as the text's lines in its place. */
  skeleton?: boolean;
  skeletonOptions?: SkeletonProps;
}

/**
 * Every text of the app. It never grows with the system's font size. A component within it that may change gives a text,
 * too: on a page that the browser translates its bare words would stay as they were.
 */
export function Text(props: TextProps) {
  const { flex, skeleton, skeletonOptions, style, children, ...rest } = props;
  if (skeleton) {
    const { accessibilityRole: _, ...box } = rest as TextSkeletonProps;
    return <TextSkeleton flex={flex} skeletonOptions={skeletonOptions} {...box} />;
  }
  const text = {
    accessibilityRole: rest.accessibilityLabel ? NAMED_TEXT_ROLE : 'text',
    allowFontScaling: false,
    ...rest,
    style: [{ flex }, style].flat() as StyleProp<TextStyle>,
  } as const;
  if (typeof children === 'string' && !isWeb && containsEmoji(children)) {
    return <EmojiText {...text}>{children}</EmojiText>;
  }
  return <ThemedText {...text}>{children}</ThemedText>;
}

interface TextSkeletonProps extends Omit<BoxProps, 'children'> {
  numberOfLines?: number;
  /** For a text that has a height of its own instead of its variant's. */
  lineHeight?: number;
  skeletonOptions?: SkeletonProps;
  variant?: TextStyleProps['variant'];
}

export function TextSkeleton(props: TextSkeletonProps) {
  const {
    flex,
    numberOfLines = 1,
    skeletonOptions,
    variant = 'title-s-regular',
    lineHeight,
    ...rest
  } = props;
  const { textVariants } = useDesignTheme();
  const name = useResponsiveProp<Theme, TextVariant>(variant);
  const { lineHeight: variantLineHeight } = textVariants[name ?? 'title-s-regular'];
  const height = (lineHeight ?? variantLineHeight) * numberOfLines;
  return (
    <Box flex={flex} {...rest}>
      <Skeleton borderRadius={4} {...skeletonOptions} height={height} />
    </Box>
  );
}
