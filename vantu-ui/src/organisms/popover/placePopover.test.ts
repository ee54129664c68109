/*
 * Checks the placing of the card with plain numbers, without rendering. Each case gives an
 * element's box and the side it asks for, and gets back the side taken, the card's top and the
 * arrow's tip.
 */
import { ARROW_HEIGHT, POPOVER_BOX_MAX_HEIGHT, placePopover } from './placePopover';
import type { PopoverPosition } from './popoverTypes';

const room = { left: 16, width: 380, height: 900 };

const place = (
  [x, y, width, height]: [number, number, number, number],
  defaultPopoverPosition: PopoverPosition,
) => {
  const info = { childMeasurements: { x, y, width, height }, defaultPopoverPosition };
  const { popoverPosition, popoverBoxCoords, popoverArrowPath } = placePopover(info, room);
  // The tip is the point between the path's two `L` commands. Its x counts from the column's left
  // edge: 16 + 100 / 2 - 16 = 50 in the first case.
  const tip = popoverArrowPath
    .match(/L([\d.]+) ([\d.]+)L/)
    ?.slice(1)
    .map(Number);
  return { side: popoverPosition, top: popoverBoxCoords.end.y, tip };
};

test('the card stands beside its element, where there is room, and points at it', () => {
  expect(place([16, 100, 100, 50], 'below')).toEqual({ side: 'below', top: 150, tip: [50, 0] });
  expect(place([300, 500, 40, 50], 'above')).toEqual({
    side: 'above',
    top: 500 - POPOVER_BOX_MAX_HEIGHT,
    tip: [304, ARROW_HEIGHT],
  });
  // Only 50 points are left below, less than the card's 220, and there are 800 above, so the card
  // changes sides.
  expect(place([16, 800, 380, 50], 'below').side).toBe('above');
  expect(place([16, 40, 380, 50], 'above').side).toBe('below');
});

test('a card stays on the page beside a tall element, and its arrow off the corners', () => {
  // Both sides have 10 points, and a tie keeps the side asked for. The top would be 890 and is
  // held at 900 - 220 = 680; the arrow would be at -11 and is held at 16 + 12 = 28.
  expect(place([0, 10, 10, 880], 'below')).toEqual({
    side: 'below',
    top: 900 - POPOVER_BOX_MAX_HEIGHT,
    tip: [28, 0],
  });
  // The middle of the element is at 390 in the column, so the arrow stops at 380 - 28 = 352.
  expect(place([400, 100, 12, 10], 'below').tip).toEqual([352, 0]);
});
