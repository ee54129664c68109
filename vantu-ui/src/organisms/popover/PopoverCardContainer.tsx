/*
 * Stacks two layers in the room given to the popover: the arrow, which takes no presses, and over
 * it the card with the children. Both are pushed to the edge nearest the element, and the card is
 * padded by almost the arrow's height so that the tip stays free. Arrow and card use the same
 * gradient, so they look like one shape.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { GradientBox } from '../../molecules/GradientBox';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { PopoverArrow } from './PopoverArrow';
import { ARROW_HEIGHT, POPOVER_BORDER_RADIUS } from './popoverConstants';
import type { PopoverCalculations } from './popoverTypes';
import { usePopoverMeasurements } from './usePopoverMeasurements';

interface PopoverCardContainerProps {
  popoverCalculations: PopoverCalculations;
  children: ReactNode;
}

/** The card's surface, and the arrow from it to the element. */
export function PopoverCardContainer(props: PopoverCardContainerProps) {
  const { popoverPosition, popoverArrowPath } = props.popoverCalculations;
  const { width } = usePopoverMeasurements();
  const [from, to] = useDesignTheme().gradients.popoverBackgroundOpaque;
  // A card below its element has the arrow on top, so both layers start at the top; otherwise both
  // end at the bottom.
  const isBelow = popoverPosition === 'below';
  const justifyContent = isBelow ? 'flex-start' : 'flex-end';
  // The card laps over the arrow's base, or a hair of the page would show between them.
  const offset = ARROW_HEIGHT - 1;
  // The outer box lets presses through, so those beside a card shorter than the room reach what
  // lies beneath. The card may shrink, which keeps long content within that room.
  return (
    <>
      <Box
        style={StyleSheet.absoluteFill}
        justifyContent={justifyContent}
        pointerEvents="none"
        aria-hidden
      >
        <PopoverArrow path={popoverArrowPath} width={width} colors={[from, to]} />
      </Box>
      <Box
        flex={1}
        justifyContent={justifyContent}
        style={isBelow ? { paddingTop: offset } : { paddingBottom: offset }}
        pointerEvents="box-none"
      >
        <GradientBox
          colors="popoverBackgroundOpaque"
          useAngle
          angle={90}
          borderRadius={POPOVER_BORDER_RADIUS}
          backgroundColor="backgroundPrimary"
          flexShrink={1}
          overflow="hidden"
        >
          {props.children}
        </GradientBox>
      </Box>
    </>
  );
}
