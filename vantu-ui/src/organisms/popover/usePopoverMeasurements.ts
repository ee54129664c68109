import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { placePopover } from './placePopover';
import type { PopoverInfo } from './popoverTypes';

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
