import { useWindowDimensions } from 'react-native';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

/** No phone is wider, and on a desk a larger code is only harder to get into a camera. */
const MOST_WIDTH = 400;

/** The side of a code that fills the window's width between two margins. */
export function useQRDimensions({ qrMargin = 'huge' }: { qrMargin?: SpacingKey } = {}) {
  const margin = useDesignTheme().spacing[qrMargin];
  const { width } = useWindowDimensions();
  return { qrWidth: Math.min(width - 2 * margin, MOST_WIDTH), qrMargin: margin };
}
