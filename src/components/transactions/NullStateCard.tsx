/*
 * Draws a centred message for an empty place: a header, a subtitle, and below them either a row of
 * overlapping icon circles or a single image. Everything comes in through the props, and the theme
 * supplies only the size of the overlap. Icons take precedence, and with neither icons nor image
 * the card holds just its two texts.
 */
import type { ComponentType } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import type { NullStateIcon } from './emptyStateIcons';

interface NullStateCardProps {
  header: string;
  subtitle: string;
  /** Drawn where there are no icons. */
  ImageSource?: ComponentType<{ width: number; height: number }>;
  /**
   * Each name is used as a React key and should occur once. A list with even one icon suppresses
   * the image.
   */
  icons?: readonly NullStateIcon[];
  /**
   * Off unless asked for. The ring matches the card's background and so parts the circles where
   * they overlap.
   */
  showIconBorder?: boolean;
  testID?: string;
}

/**
 * Used for both width and height, so the image is given a square.
 */
const IMAGE_SIDE = 80;

/** Stands where something would be that the customer has none of yet. */
export function NullStateCard(props: NullStateCardProps) {
  const { header, subtitle, ImageSource, icons = [], showIconBorder = false, testID } = props;
  // Needed for the overlap, a negative left margin on each circle but the first. If xs were 8, the
  // second of three circles would move 8 to the left over the first, and the third 8 over the
  // second.
  const { spacing } = useDesignTheme();
  return (
    <Card backgroundColor="backgroundSecondary" padding="l" testID={testID}>
      <Box alignItems="center" gap="xs">
        <Text variant="title-m-bold-corvel" textAlign="center">
          {header}
        </Text>
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {subtitle}
        </Text>
        {icons.length === 0 && ImageSource ? (
          <ImageSource width={IMAGE_SIDE} height={IMAGE_SIDE} />
        ) : null}
        <Box flexDirection="row" justifyContent="center" marginTop={icons.length ? 's' : undefined}>
          {icons.map(({ name, iconColor, backgroundColor }, index) => (
            <CircleWell
              key={name}
              size="filter_button"
              color={backgroundColor}
              border={showIconBorder ? { borderColor: 'backgroundSecondary' } : undefined}
              borderWidth={3}
              style={index > 0 && { marginLeft: -spacing.xs }}
            >
              <VANTUIcon name={name} color={iconColor} size="l" />
            </CircleWell>
          ))}
        </Box>
      </Box>
    </Card>
  );
}
