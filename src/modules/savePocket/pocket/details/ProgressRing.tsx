/*
 * Draws a circular progress with a badge on it and up to four pieces of text inside: the main
 * figure, a line below it, an optional third line and an optional link. The ring's size follows
 * from whether the page is enlarged, and the room inside follows from the ring. That room goes to
 * useResizableTextLayout, which gets each layout of the main figure and answers with the font size
 * for the next render, until the figure fits.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useResizableTextLayout } from './useResizableTextLayout';

interface ProgressRingProps {
  /** 1 is a goal reached; more sends the badge on around the full ring. */
  progress: number;
  /**
   * Colours the progress and the ground behind the badge alike.
   */
  progressColorKey?: ColorKey;
  /** Rides on the ring where the progress has come to. */
  badge: ReactNode;
  primaryText: string;
  secondaryText: string;
  tertiaryText?: string;
  /**
   * Alone decides whether the link is there; onLinkPress is merely handed on to it.
   */
  linkText?: string;
  onLinkPress?: () => void;
  testID: string;
}

const DIAMETER = 236;
/** For an enlarged page. */
const SMALL_DIAMETER = 172;
const STROKE_WIDTH = 14;
const BADGE_SIZE = 44;
/**
 * Where the main figure starts, and the most it can get; fitting only goes down from here or back
 * up to it.
 */
const FONT_SIZE = 40;
/**
 * Times the font size, so the line shrinks along with the figure: 50 at size 40, 25 at size 20.
 */
const LINE_HEIGHT = 1.25;

/** How far a goal is reached, with the figures in the middle. */
export function ProgressRing(props: ProgressRingProps) {
  const {
    progress,
    progressColorKey,
    badge,
    primaryText,
    secondaryText,
    testID,
    tertiaryText,
    linkText,
    onLinkPress,
  } = props;
  const diameter = useIsEnlarged() ? SMALL_DIAMETER : DIAMETER;
  // The stroke takes its width on both sides: 236 leaves 208 inside, and 172 leaves 144.
  const contentDiameter = diameter - 2 * STROKE_WIDTH;
  // While the adjustment is pending the figure has an opacity of 0 but is still laid out, which
  // the measuring depends on; leaving it out of the tree instead would mean no layout and no end
  // to the wait. In a room of 208 a figure may be 166.4 wide, so one that comes out 320 wide at
  // size 40 is set to 20.
  const { currentFontSize, isFontAdjustmentPending, handleTextLayout } = useResizableTextLayout({
    contentDiameter,
    initialFontSize: FONT_SIZE,
  });
  return (
    <CircularProgress
      progress={progress}
      diameter={diameter}
      strokeWidth={STROKE_WIDTH}
      color={progressColorKey}
      badge={{
        size: BADGE_SIZE,
        content: (
          <Box
            width={BADGE_SIZE}
            height={BADGE_SIZE}
            borderRadius={BADGE_SIZE / 2}
            borderWidth={3}
            borderColor="backgroundSecondary"
            backgroundColor={progressColorKey}
            alignItems="center"
            justifyContent="center"
          >
            {badge}
          </Box>
        ),
      }}
      testID={testID}
    >
      {/* Wider than the ring, so that a text shows how long it is before it fits. */}
      <Box width={2 * diameter} alignItems="center">
        <Text
          variant="title-xxl-bold"
          fontSize={currentFontSize}
          lineHeight={currentFontSize * LINE_HEIGHT}
          numberOfLines={1}
          opacity={isFontAdjustmentPending ? 0 : 1}
          onLayout={handleTextLayout}
          testID={`${testID}-primary`}
        >
          {primaryText}
        </Text>
      </Box>
      <Box maxWidth={contentDiameter * 0.8} alignItems="center" gap="tiny">
        <Text variant="title-s-regular" color="contentSecondary" textAlign="center">
          {secondaryText}
        </Text>
        {tertiaryText ? (
          <Text variant="title-xs-medium" color="contentSecondary" textAlign="center">
            {tertiaryText}
          </Text>
        ) : null}
        {linkText ? (
          <Link
            label={linkText}
            variant="title-xs-medium"
            onPress={onLinkPress}
            product="Savings"
            analytics={['SavePocketProgressRingLink']}
            testID={`${testID}-link`}
          />
        ) : null}
      </Box>
    </CircularProgress>
  );
}
