/*
 * Draws a showcase card with a width given by the caller and other measures taken from the theme
 * by variant. The variant also decides the layout: 'xl' and 'l' stack the icon, texts and button,
 * while the others set them in one row. The frame hands its text colour to Content, which lays out
 * the parts.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { InfoDisplay, type InfoDisplayProps } from './InfoDisplay';
import { CardButton, ShowcaseCard, type ShowcaseCardProps } from './ShowcaseCard';

type SingleCardProps = ShowcaseCardProps &
  Pick<InfoDisplayProps, 'titleVariant' | 'titleNumberOfLines'> & {
    /**
     * Drawn even when there is no iconTitle beside it.
     */
    Icon?: ReactNode;
    /** Whose icon it is, and a few words on them. */
    iconTitle?: string;
    /**
     * Needs iconTitle; on its own it isn't shown.
     */
    iconSubhead?: string;
    /**
     * Spread after the theme's measures, so it wins over a width among them.
     */
    width: number;
    variant: 'xl' | 'l' | 'm' | 's' | 'xs';
  };

/** A card that has its line to itself. The lowest has no room for a label. */
export function ShowcaseSingleCard({ variant, width, label, ...card }: SingleCardProps) {
  const { showcaseSingleCardVariants: sizes } = useDesignTheme();
  // The label is dropped together with centring the content, because the frame centres only a card
  // without a label.
  const isLowest = variant === 'xs';
  return (
    <ShowcaseCard
      {...card}
      label={isLowest ? undefined : label}
      isCentered={isLowest}
      size={{ ...sizes.defaults, ...sizes[variant], width }}
    >
      {(color) => (
        <Content {...card} color={color} hasOneRow={variant !== 'xl' && variant !== 'l'} />
      )}
    </ShowcaseCard>
  );
}

type ContentProps = Omit<SingleCardProps, 'variant' | 'width'> & {
  color: ColorKey;
  /** Puts the button beside the texts, where there is no room below them. */
  hasOneRow: boolean;
};

function Content({ Icon, iconTitle, iconSubhead, hasOneRow, ...card }: ContentProps) {
  // Both are read without being taken out of card, since InfoDisplay and CardButton receive them
  // through the spread.
  const { color, testID } = card;
  // In a row, the texts take the width that the icon and the button leave; in a column they keep
  // their natural height.
  return (
    <Box
      flexDirection={hasOneRow ? 'row' : 'column'}
      alignItems={hasOneRow ? 'center' : 'stretch'}
      gap={hasOneRow ? 's' : 'm'}
      testID={`${testID}-content`}
    >
      {Icon || iconTitle ? (
        <Box flexDirection="row" alignItems="center" gap="s">
          {Icon}
          {iconTitle ? (
            <Box flexShrink={1}>
              <Text variant="title-s-bold" color={color} numberOfLines={1}>
                {iconTitle}
              </Text>
              {iconSubhead ? (
                <Text variant="title-xs-regular" color={color} numberOfLines={1}>
                  {iconSubhead}
                </Text>
              ) : null}
            </Box>
          ) : null}
        </Box>
      ) : null}
      <Box flex={hasOneRow ? 1 : undefined}>
        <InfoDisplay {...card} subheadVariant="title-xs-regular" />
      </Box>
      <CardButton {...card} />
    </Box>
  );
}
