import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

/** Of a card that has its line to itself. */
export function useGetCardWidth(): number {
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  return width - 2 * spacing.gutter;
}
