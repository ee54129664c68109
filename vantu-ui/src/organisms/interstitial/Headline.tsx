/*
 * Stacks an optional eyebrow, a title and an optional subtitle and caption, in that order, with
 * one alignment for them all. The outer box's gap spaces the lines, which is why the eyebrow is
 * drawn with its own margins set to none. Used alone, `Eyebrow` keeps those margins. Each line's
 * `testID` is the headline's with a suffix.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import type { INTERSTITIALS } from '../../theme/interstitials';
import { useDesignTheme } from '../../theme/useDesignTheme';

/**
 * `defaults` is a key of the table but no size to choose.
 */
export type HeadlineSize = Exclude<keyof typeof INTERSTITIALS.headlineVariants, 'defaults'>;

export interface HeadlineProps extends BoxProps {
  eyebrow?: ReactNode;
  eyebrowUppercased?: boolean;
  /** Sets the title's type; `titleVariant` does so for sizes that headlines don't have. */
  size?: HeadlineSize;
  /**
   * Whatever the entry for `size` sets wins over this, as it is spread later.
   */
  titleVariant?: TextProps['variant'];
  title: ReactNode;
  subtitle?: ReactNode;
  caption?: ReactNode;
  textAlign?: TextProps['textAlign'];
}

/** What a page says first: its title, and the lines around it. */
export function Headline(props: HeadlineProps) {
  const {
    eyebrow,
    eyebrowUppercased = true,
    size,
    titleVariant,
    title,
    subtitle,
    caption,
    textAlign = 'center',
    testID,
    ...rest
  } = props;
  const { headlineVariants } = useDesignTheme();
  // A falsy eyebrow, subtitle or caption leaves no element behind, and so no gap. The eyebrow gets
  // its suffix twice, here and in `Eyebrow`: with `a` as the `testID`, its text is found as
  // `a-eyebrow-eyebrow`.
  return (
    <Box marginVertical="m" marginHorizontal="xxl" gap="m" {...rest} testID={testID}>
      {eyebrow ? (
        <Eyebrow
          eyebrow={eyebrow}
          uppercased={eyebrowUppercased}
          textAlign={textAlign}
          marginVertical="none"
          marginHorizontal="none"
          testID={`${testID}-eyebrow`}
        />
      ) : null}
      <Text
        accessibilityRole="header"
        color="contentPrimary"
        textAlign={textAlign}
        variant={titleVariant}
        {...(size && headlineVariants[size])}
        testID={`${testID}-title`}
      >
        {title}
      </Text>
      {subtitle ? (
        <Text
          color="contentPrimary"
          variant="title-m-regular"
          textAlign={textAlign}
          testID={`${testID}-subtitle`}
        >
          {subtitle}
        </Text>
      ) : null}
      {caption ? (
        <Text
          color="contentTertiary"
          variant="title-xs-regular"
          textAlign={textAlign}
          testID={`${testID}-caption`}
        >
          {caption}
        </Text>
      ) : null}
    </Box>
  );
}

interface EyebrowProps extends BoxProps {
  eyebrow: ReactNode;
  /** Writes a text in capitals; a node stays as it is. */
  uppercased?: boolean;
  color?: TextProps['color'];
  textAlign?: TextProps['textAlign'];
  textVariant?: TextProps['variant'];
}

/** The small line above a headline. */
export function Eyebrow(props: EyebrowProps) {
  const {
    eyebrow,
    uppercased = true,
    color = 'contentPrimary',
    textAlign = 'center',
    textVariant = 'title-xs-bold',
    testID,
    ...rest
  } = props;
  // The box takes `rest`, so `Headline` can clear the margins; the `testID` goes to the text
  // alone.
  return (
    <Box marginVertical="m" marginHorizontal="xxl" {...rest}>
      <Text color={color} textAlign={textAlign} variant={textVariant} testID={`${testID}-eyebrow`}>
        {uppercased && typeof eyebrow === 'string' ? eyebrow.toUpperCase() : eyebrow}
      </Text>
    </Box>
  );
}
