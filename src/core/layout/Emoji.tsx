/*
 * Draws an emoji as text, in a size taken from the design theme.
 */
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import type { EMOJIS } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type EmojiProps = Omit<TextProps, 'children'> & {
  emoji: string;
  size?: keyof typeof EMOJIS.emojiTextSizes;
};

/**
 * `style` comes after the theme's size in the array, so what the caller sets there wins.
 */
export function Emoji({ emoji, size = 'big', style, ...text }: EmojiProps) {
  const { emojiTextSizes } = useDesignTheme();
  return (
    <Text {...text} style={[emojiTextSizes[size], style]}>
      {emoji}
    </Text>
  );
}
