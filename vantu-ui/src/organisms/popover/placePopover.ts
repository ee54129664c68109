import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { PopoverCalculations, PopoverInfo, PopoverPosition } from './popoverTypes';

export const ARROW_HEIGHT = 12;

/** The room kept for the arrow and the card. */
export const POPOVER_BOX_MAX_HEIGHT = 220;

export const POPOVER_BORDER_RADIUS = 16;

interface Room {
  /** The column that the card fills, on the page. */
  left: number;
  width: number;
  /** The window's height. */
  height: number;
}

const HALF_ARROW = 12;

/** The arrow must leave the card's round corners alone. */
const NEAREST_TO_EDGE = POPOVER_BORDER_RADIUS + HALF_ARROW;

/** The column of the window that popovers fill, and where in it the card of an element goes. */
export function usePopoverMeasurements() {
  const { gutter } = useDesignTheme().spacing;
  const { width: windowWidth, height, layoutMarginHorizontal } = useThemedWindowDimensions();
  const left = layoutMarginHorizontal + gutter;
  const width = windowWidth - 2 * gutter;
  return {
    left,
    width,
    calculatePopover: (info: PopoverInfo) => placePopover(info, { left, width, height }),
  };
}

/** Puts the card at the side its element asks for, or at the other when only that has the room. */
export function placePopover(info: PopoverInfo, room: Room): PopoverCalculations {
  const { childMeasurements: element, defaultPopoverPosition } = info;
  const bottom = element.y + element.height;
  const space = { above: element.y, below: room.height - bottom };
  const otherSide = defaultPopoverPosition === 'below' ? 'above' : 'below';
  const isTight = space[defaultPopoverPosition] < POPOVER_BOX_MAX_HEIGHT;
  const popoverPosition =
    isTight && space[otherSide] > space[defaultPopoverPosition]
      ? otherSide
      : defaultPopoverPosition;

  const wantedTop = popoverPosition === 'below' ? bottom : element.y - POPOVER_BOX_MAX_HEIGHT;
  // An element as tall as the window leaves no room beside it: the card then lies over it.
  const top = clamp(wantedTop, 0, room.height - POPOVER_BOX_MAX_HEIGHT);
  const arrowX = clamp(
    element.x + element.width / 2 - room.left,
    NEAREST_TO_EDGE,
    room.width - NEAREST_TO_EDGE,
  );
  return {
    popoverPosition,
    popoverBoxCoords: {
      start: {
        x: room.left + arrowX,
        y: popoverPosition === 'below' ? top : top + POPOVER_BOX_MAX_HEIGHT,
      },
      end: { x: room.left, y: top },
      center: { x: room.left + room.width / 2, y: top + POPOVER_BOX_MAX_HEIGHT / 2 },
    },
    popoverArrowPath: arrowPath(arrowX, popoverPosition),
  };
}

function arrowPath(x: number, position: PopoverPosition): string {
  const base = position === 'below' ? ARROW_HEIGHT : 0;
  return `M${x - HALF_ARROW} ${base}L${x} ${ARROW_HEIGHT - base}L${x + HALF_ARROW} ${base}Z`;
}

const clamp = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(value, most));
