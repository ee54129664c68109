/*
 * Draws a name as one text, with `text` in a bold variant and `textSuffix` in a thin one, and an
 * optional plus icon after it. The gaps between words are nested `Text` elements with a letter
 * spacing from the theme, so their width can change without touching the letters. The outer box
 * speaks for the whole name with one label, while the text and the plus are hidden from
 * accessibility.
 */
import type { AccessibilityRole } from 'react-native';
import { useHeadingLevel } from '../accessibility/headingLevel';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { ColorKey } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { isWeb } from '../utils/platform';

export interface ProductDualTextProps {
  /** The bold part. */
  text?: string;
  /** The thin part, of one or more words. */
  textSuffix?: string;
  plusIcon?: boolean;
  /**
   * Has no effect without `plusIcon`.
   */
  plusColor?: ColorKey;
  size?: 'xs' | 's' | 'm' | 'l';
  justify?: BoxProps['justifyContent'];
  textColor?: ColorKey;
  textSuffixColor?: ColorKey;
  numberOfLines?: number;
  accessible?: boolean;
  accessibilityLabel?: string;
  /**
   * Falls back to `image`; only `header` asks `useHeadingLevel` for a level.
   */
  accessibilityRole?: AccessibilityRole;
  testID?: string;
}

/** A third of an em: the typeface's own space would vanish, as the words are moved together. */
const GAP = '\u2004';

/** A product's name in two weights, its words closer together than in running text. */
export function ProductDualText(props: ProductDualTextProps) {
  const {
    text = '',
    textSuffix = '',
    size = 'xs',
    justify = 'flex-start',
    testID,
    accessibilityRole,
    accessible,
    accessibilityLabel,
    textColor,
    numberOfLines,
    textSuffixColor,
    plusIcon,
    plusColor,
  } = props;
  // The first value sets the gap between the bold and the thin part, the second the gaps inside
  // the thin part.
  const { wordGapLetterSpacing, suffixGapLetterSpacing } =
    useDesignTheme().productDualTextVariants[size];
  const headingLevel = useHeadingLevel(accessibilityRole === 'header');
  const bold = `product-name-${size}-bold-corvel` as const;
  const thin = `product-name-${size}-thin-corvel` as const;
  // The first word follows the gap after the bold part, and the others each bring their own gap.
  // `credit builder` gives `credit` and one more word with the key `1-builder`; the position keeps
  // the keys of repeated words apart. An empty suffix yields one empty word, which is not drawn,
  // as the rendering below checks `textSuffix` first.
  const [firstWord, ...otherWords] = textSuffix
    .split(' ')
    .map((word, position) => ({ word, key: `${position}-${word}` }));

  // The default label joins both parts with a plain space and trims it, so an empty `text` with
  // the suffix `cash` reads as `cash`.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent={justify}
      maxWidth="100%"
      accessible={accessible ?? true}
      accessibilityLabel={accessibilityLabel ?? `${text} ${textSuffix}`.trim()}
      accessibilityRole={accessibilityRole ?? 'image'}
      aria-level={headingLevel}
      testID={testID}
    >
      <Text
        aria-hidden
        variant={bold}
        color={textColor}
        numberOfLines={numberOfLines ?? 1}
        adjustsFontSizeToFit
        testID={`${testID}-text`}
      >
        {text}
        {text && textSuffix ? (
          <Text variant={bold} letterSpacing={wordGapLetterSpacing}>
            {GAP}
          </Text>
        ) : null}
        {textSuffix ? (
          <Text variant={thin} color={textSuffixColor} testID={`${testID}-suffix`}>
            {firstWord?.word}
            {otherWords.map(({ word, key }) => (
              <Text key={key} variant={thin} color={textSuffixColor}>
                <Text letterSpacing={suffixGapLetterSpacing}>{GAP}</Text>
                {word}
              </Text>
            ))}
          </Text>
        ) : null}
      </Text>
      {plusIcon ? <Plus size={size} color={plusColor} /> : null}
    </Box>
  );
}

/**
 * Left and top padding by text size. The bottom padding is the same for all sizes and is left out
 * on web.
 */
const PLUS_PADDING = {
  xs: { paddingLeft: 'none', paddingTop: '_xtiny' },
  s: { paddingLeft: '_xxtiny', paddingTop: '_xxtiny' },
  m: { paddingLeft: '_xtiny', paddingTop: '_xtiny' },
  l: { paddingLeft: '_xtiny', paddingTop: '_xtiny' },
} as const;

/**
 * Two icon sizes serve four text sizes: `xxs` goes with `xs` and `s`, `ss` with `m` and `l`.
 */
const Plus = ({ size, color }: { size: keyof typeof PLUS_PADDING; color?: ColorKey }) => (
  <Box aria-hidden {...PLUS_PADDING[size]} paddingBottom={isWeb ? undefined : '_xtiny'}>
    <VANTUIcon
      name="UtilityProductPlusMedium"
      size={size === 'xs' || size === 's' ? 'xxs' : 'ss'}
      color={color}
      testID="navigation-vantu-cash-plus-icon"
    />
  </Box>
);
