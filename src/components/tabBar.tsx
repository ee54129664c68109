import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useCanUserViewCashControl } from '@/domain/cashControl/useCanUserViewCashControl';

export const TAB_BAR_HEIGHT = 68;
/** How far the cash-control button in the middle rises above the bar. */
export const CASH_CONTROL_OVERFLOW = 26;

export const TAB_ICON_V1_WIDTH = 40;
export const TAB_ICON_V1_HEIGHT = 29;
export const TAB_ICON_V2_WIDTH = 56;
/** As high as what it holds. */
export const TAB_ICON_V2_HEIGHT = undefined;

type TabBarPadding = { marginTop?: SpacingKey };

/** The height at the bottom of a screen that the tab bar covers. */
export function useLayoutTabBarPadding({ marginTop }: TabBarPadding = {}): number {
  const { spacing } = useDesignTheme();
  const { bottom } = useSafeInsets();
  const hasCashControl = useCanUserViewCashControl();
  return (
    TAB_BAR_HEIGHT +
    (hasCashControl ? CASH_CONTROL_OVERFLOW : 0) +
    (marginTop ? spacing[marginTop] : 0) +
    (bottom < spacing.s ? spacing.s : 0)
  );
}

/** Ends the content of a screen that has the tab bar over it. */
export const LayoutTabBarPaddingBox = (padding: TabBarPadding) => (
  <Box height={useLayoutTabBarPadding(padding)} />
);
