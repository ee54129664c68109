import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { CASH_CONTROL_OVERFLOW, TAB_BAR_HEIGHT } from './tabBarSizes';
import { useCanUserViewCashControl } from './useCanUserViewCashControl';

export type TabBarPadding = { marginTop?: SpacingKey };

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
