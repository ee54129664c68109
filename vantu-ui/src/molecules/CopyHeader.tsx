/*
 * Stacks an optional eyebrow, a title and an optional subtitle, with the title exposed as a
 * header. `CopyHeader` holds the layout and the smaller default variants, and `PageTitle` passes
 * larger ones to it. With `isEnding`, the props from `useEndingText` are spread on the title and
 * the subtitle.
 */
import type { ReactNode } from 'react';
import { useEndingText } from '../accessibility/ending';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import type { ColorKey } from '../theme/colors';
import type { SpacingKey } from '../theme/spacing';
import type { TextVariant } from '../theme/typography';

export interface CopyHeaderProps {
  title: string;
  /**
   * An empty string counts as no subtitle: neither the line nor its top margin is drawn.
   */
  subtitle?: ReactNode;
  eyebrow?: string;
  alignCenter?: boolean;
  /** Says how something ended: the subtitle is heard with the title. */
  isEnding?: boolean;
  titleVariant?: TextVariant;
  subtitleVariant?: TextVariant;
  subtitleColor?: ColorKey;
  paddingHorizontal?: SpacingKey;
  /**
   * Prefix for the ids of the lines: `done` gives `done-title`. The surrounding box gets no id.
   */
  testID?: string;
}

/** What a screen or an overlay is about. */
export function CopyHeader(props: CopyHeaderProps) {
  const {
    title,
    subtitle,
    eyebrow,
    testID,
    paddingHorizontal = 's',
    titleVariant = 'title-m-bold-corvel',
    subtitleVariant = 'body-s-regular',
    alignCenter,
    isEnding,
    subtitleColor,
  } = props;
  // Undefined leaves the alignment to the default of `Text`.
  const textAlign = alignCenter ? 'center' : undefined;
  // Called whether or not `isEnding` is set, as a hook must be. The title takes its part only when
  // there is a subtitle to be heard with it.
  const ending = useEndingText();
  return (
    <Box paddingVertical="m" paddingHorizontal={paddingHorizontal}>
      {eyebrow ? (
        <Text
          variant="title-xs-bold"
          color="contentTertiary"
          marginBottom="xs"
          textAlign={textAlign}
          testID={`${testID}-eyebrow`}
        >
          {eyebrow}
        </Text>
      ) : null}
      <Text
        accessibilityRole="header"
        variant={titleVariant}
        color="contentPrimary"
        textAlign={textAlign}
        testID={`${testID}-title`}
        {...(isEnding && subtitle ? ending.title : undefined)}
      >
        {title}
      </Text>
      {subtitle ? (
        <Text
          variant={subtitleVariant}
          color={subtitleColor ?? 'contentSecondary'}
          marginTop="s"
          textAlign={textAlign}
          testID={`${testID}-subtitle`}
          {...(isEnding ? ending.text : undefined)}
        >
          {subtitle}
        </Text>
      ) : null}
    </Box>
  );
}

/** What a page says or asks; sheets, dialogs and parts of a page keep to the smaller sizes. */
export const PageTitle = (props: Omit<CopyHeaderProps, 'titleVariant' | 'subtitleVariant'>) => (
  <CopyHeader titleVariant="title-xl-bold-corvel" subtitleVariant="body-m-regular" {...props} />
);
