import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { FLYOUT_ROW_HEIGHT } from './FlyoutItem';

const WIDEST = 400;
const MOST_ROWS = 4.5;
const LEAST_ROWS = 2;

/** The place of a menu of accounts that drops from `top`, and how much its open section may take of it. */
export function useAccountMenuMeasures(top: number, numberOfSections: number) {
  const { spacing } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const rowsBelow = (window.height - top - spacing.xl) / FLYOUT_ROW_HEIGHT - numberOfSections;
  // Where too little is left below, the menu begins further up, or its last rows would be out of reach.
  const lowestTop =
    window.height - spacing.xl - (numberOfSections + LEAST_ROWS) * FLYOUT_ROW_HEIGHT;
  return {
    menu: {
      top: Math.max(0, Math.min(top, lowestTop)),
      right: spacing.gutter,
      width: Math.min(window.width - 2 * spacing.gutter, WIDEST),
    },
    section: {
      maxHeight: Math.max(Math.min(rowsBelow, MOST_ROWS), LEAST_ROWS) * FLYOUT_ROW_HEIGHT,
    },
  };
}
