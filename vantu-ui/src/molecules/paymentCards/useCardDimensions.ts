import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../theme/useDesignTheme';

/** Height to width of every payment card in the world. */
const CARD_RATIO = 113 / 179;
const MOST_WIDTH = 400;
/** What is written on a card keeps this share of its width from the edges. */
export const CARD_MARGIN_SHARE = 0.05;

/** How large a payment card is drawn. */
export function useCardDimensions(): { width: number; height: number } {
  const { spacing } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const width = Math.min(window.width - 2 * spacing.gutter, MOST_WIDTH);
  return { width, height: width * CARD_RATIO };
}
