import { ShapesView } from 'vantu-ui/icons/ShapesView';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { TAB_BAR_HEIGHT } from '@/core/layout/tabBarSizes';
import { LINE_WIDTH } from './lineWidth';

const WIDTH = 98;
/** The bar's upper edge, which dips around the button. */
const EDGE = 'M0 0 Q10 0 10 10 A39 39 0 0 0 88 10 Q88 0 98 0';

/** The piece of the tab bar behind the cash-control button. */
export function CashControlTabBackground() {
  const { colors } = useDesignTheme();
  return (
    <ShapesView
      shapes={[
        // Filled up to the top: what scrolls below the bar would show in the gap around the button.
        [
          'path',
          {
            d: `M0 0 H${WIDTH} V${TAB_BAR_HEIGHT} H0 Z`,
            fill: colors.backgroundPrimary,
            stroke: 'none',
          },
        ],
        ['path', { d: EDGE, fill: 'none' }],
      ]}
      width={WIDTH}
      height={TAB_BAR_HEIGHT}
      // The line lies within the bar, as the borders beside it do.
      viewBox={`0 ${-LINE_WIDTH / 2} ${WIDTH} ${TAB_BAR_HEIGHT}`}
      color={colors.borderPrimary}
      strokeWidth={LINE_WIDTH}
      fillOpacity={1}
    />
  );
}
